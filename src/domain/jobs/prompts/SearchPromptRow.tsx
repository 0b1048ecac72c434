import { useState } from 'react';
import { SearchInput } from '@/kit/features/search/SearchInput';
import {
  MicroProfileFormRowContainer,
  type MicroProfileFormRowContainerProps,
} from './MicroProfileFormRowContainer';
import type { SearchMicroProfileTile } from './microProfileTiles';

interface SearchPromptRowProps
  extends Omit<MicroProfileFormRowContainerProps, 'title' | 'microProfileId' | 'children'> {
  tile: SearchMicroProfileTile;
  onSearch: (text: string) => void;
}

/** A question that people answer in their own words. */
export function SearchPromptRow({ tile, onSearch, ...props }: SearchPromptRowProps) {
  const [text, setText] = useState('');
  return (
    <MicroProfileFormRowContainer {...props} title={tile.title} microProfileId={tile.microProfileId}>
      <SearchInput
        id="micro-profile-search-input-placeholder"
        value={text}
        placeholderText={tile.placeholder}
        onChange={setText}
        onClear={() => setText('')}
        onSearch={() => onSearch(text)}
        testId={props.testId && `${props.testId}.searchInput`}
      />
    </MicroProfileFormRowContainer>
  );
}
