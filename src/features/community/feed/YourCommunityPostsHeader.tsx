import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useCommunityPostSaveButton } from '../post/useCommunityPostSaveButton';
import { feedMessages as messages } from './feed.messages';

/** Leads to what somebody has asked and saved. */
export function YourCommunityPostsHeader({ testId = 'YourCommunityPostsHeader' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToMyCommunityPosts, navigateToSavedPosts } = useCommunityNavigation();
  const { saveButtonEnabled } = useCommunityPostSaveButton();
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.root}
      testID={testId}
    >
      <Button variant="tertiary" onClick={navigateToMyCommunityPosts}>
        {formatMessage(messages.yourQuestions)}
      </Button>
      {saveButtonEnabled && (
        <Button variant="tertiary" onClick={navigateToSavedPosts}>
          {formatMessage(messages.savedPosts)}
        </Button>
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1), padding: spacing(1, 2) },
}));
