import { defineMessages, type MessageDescriptor } from 'react-intl';

const description = 'Status of the papers of a vehicle';

export const TITLE_STATUSES = ['clean', 'rebuilt', 'salvage', 'missing', 'lien'] as const;
export type TitleStatus = (typeof TITLE_STATUSES)[number];

export const titleStatusNames: Record<TitleStatus, MessageDescriptor> = defineMessages({
  clean: { id: 'post-flow.autos.title.values.clean.name', defaultMessage: 'Clean', description },
  rebuilt: { id: 'post-flow.autos.title.values.rebuilt.name', defaultMessage: 'Rebuilt', description },
  salvage: { id: 'post-flow.autos.title.values.salvage.name', defaultMessage: 'Salvage', description },
  missing: { id: 'post-flow.autos.title.values.missing.name', defaultMessage: 'Missing', description },
  lien: { id: 'post-flow.autos.title.values.lien.name', defaultMessage: 'Lien', description },
});

export const isTitleStatus = (text: string | undefined): text is TitleStatus =>
  TITLE_STATUSES.some((status) => status === text);
