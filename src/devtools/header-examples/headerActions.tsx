import type { ReactElement } from 'react';
import { Button } from '@/kit/core/Button';
import { IconButton } from '@/kit/core/IconButton';
import { ChevronLeftOutlinedLeft } from '@/kit/core/icons/ChevronLeftOutlinedLeft';
import { CloseOutlinedLeft } from '@/kit/core/icons/CloseOutlinedLeft';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { SearchAlert } from '@/kit/core/icons/SearchAlert';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BackButton } from '@/kit/core/screen/BackButton';

const doNothing = () => undefined;

const MANAGE = 'Manage';

/** An empty side is the first choice in both lists of actions. */
export const leftActions: readonly (ReactElement | undefined)[] = [
  undefined,
  <BackButton key="back" onClick={doNothing} />,
  <IconButton key="icon" aria-label="Sample back">
    <ChevronLeftOutlinedLeft />
  </IconButton>,
  <ActionIcon key="close" align="left" aria-label="Sample close" onClick={doNothing}>
    <CloseOutlinedLeft />
  </ActionIcon>,
  <Button key="text" variant="flat" size="small" onClick={doNothing}>
    {MANAGE}
  </Button>,
];

export const rightActions: readonly (ReactElement | undefined)[] = [
  undefined,
  <ActionIcon key="close" align="right" aria-label="Sample close" onClick={doNothing}>
    <CloseOutlinedRight />
  </ActionIcon>,
  <ActionIcon key="search" align="center" aria-label="Sample search" onClick={doNothing}>
    <SearchAlert />
  </ActionIcon>,
  <Button key="text" variant="flat" size="small" onClick={doNothing} cx={{ paddingRight: 0, paddingTop: 8 }}>
    {MANAGE}
  </Button>,
];
