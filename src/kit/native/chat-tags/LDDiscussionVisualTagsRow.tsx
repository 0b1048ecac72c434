import { LDFlex, type LDLayoutContainerProps } from '../LDFlex';
import { LDDiscussionVisualTagItem, type VisualTag } from './LDDiscussionVisualTagItem';

interface LDDiscussionVisualTagsRowProps extends Omit<LDLayoutContainerProps, 'direction' | 'children'> {
  tags?: readonly VisualTag[] | null;
}

/** What the marketplace tells a seller about a buyer. */
export const LDDiscussionVisualTagsRow = ({ tags, ...props }: LDDiscussionVisualTagsRowProps) =>
  tags && (
    <LDFlex {...props} direction="row">
      {tags.map((tag) => (
        <LDDiscussionVisualTagItem key={tag.type} tag={tag} />
      ))}
    </LDFlex>
  );
