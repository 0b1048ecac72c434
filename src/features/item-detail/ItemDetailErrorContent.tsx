import { useIntl } from 'react-intl';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { useItemDetailData } from './ItemDetailDataContext';
import { itemDetailMessages as messages } from './itemDetail.messages';
import { useItemDetailScreenState } from './useItemDetailScreenState';

/** The server knows no such item, or no longer: asking again doesn't help. */
const goneCodes = ['404', '410'];

/** In place of an item of which nothing is here. */
export function ItemDetailErrorContent({ error }: { error: Error }) {
  const { refetch } = useItemDetailData();
  const { handleBackButtonClick } = useItemDetailScreenState();
  const { formatMessage } = useIntl();
  const { run: retry, loading } = useSingleAction(refetch);
  const isGone = goneCodes.includes(GraphGQLErrorParser(error).code ?? '');
  return (
    <SafeAreaView edges={['top']} style={{ flex: 1 }}>
      <ScreenHeader gutter leftAction={<BackButton onClick={handleBackButtonClick} />} />
      <ErrorState
        cx={{ flex: 1, justifyContent: 'center' }}
        error={error}
        title={isGone ? formatMessage(messages.removedTitle) : undefined}
        description={isGone ? formatMessage(messages.removed) : undefined}
        actions={
          isGone
            ? []
            : [
                {
                  label: formatMessage(messages.retry),
                  onPress: () => retry(),
                  isRetry: true,
                  loading,
                  testId: 'ItemDetailErrorContent.RetryButton',
                },
              ]
        }
      />
    </SafeAreaView>
  );
}
