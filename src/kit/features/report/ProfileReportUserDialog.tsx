import { useFormikContext } from 'formik';
import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { getWebsiteUrl } from '@/config/environment';
import { HelpArticleId } from '@/config/HelpArticleId';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { useInfoFromError } from '@/kit/core/error/useInfoFromError';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { getHelpCenterUrl } from '@/navigation/help/getHelpCenterUrl';
import { loadEnvironment } from '@/state/environment';
import { BlockUserSwitch } from './BlockUserSwitch';
import { ReportFormPage } from './ReportFormPage';
import { ReportReasonPage } from './ReportReasonPage';
import { ReportSentNotice } from './ReportSentNotice';
import { ReportSuccessPage } from './ReportSuccessPage';
import { ReportSummary } from './ReportSummary';
import { blockUserSwitchMessage, reportUserMessages as messages } from './report.messages';
import {
  NONE_OF_THE_ABOVE_ID,
  type ReportAnswer,
  type ReportFormValues,
  type ReportReason,
} from './reportReason';
import { useNoneOfTheAbove } from './useNoneOfTheAbove';
import { useReportSteps } from './useReportSteps';

export interface UserReportReason extends ReportReason {
  /** More precise reasons. Only one level of them is asked for. */
  options?: readonly ReportReason[];
}

interface UserReport extends ReportFormValues {
  mainSelection: string;
  subSelection?: string;
}

interface UserReportStepsProps {
  seller: { name: string; avatar: { src?: string | null; alt?: string; size?: number } };
  reasons: readonly UserReportReason[];
  onClose: () => void;
  onSubmit: (report: UserReport) => Promise<ReportAnswer>;
  /** Also offers "None of the above", which has to be explained. */
  required?: boolean;
  testId?: string;
}

export interface ProfileReportUserDialogProps extends UserReportStepsProps {
  open: boolean;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'report-user-dialog-title';

/** Reports a person, who can be blocked along with it. Its owner sends the report. */
export function ProfileReportUserDialog({ open, ref, ...steps }: ProfileReportUserDialogProps) {
  const { onClose, testId } = steps;
  return (
    <Dialog
      ref={ref}
      open={open}
      onClose={onClose}
      variant="drawer"
      fullScreen={useIsMobile()}
      aria-labelledby={TITLE_ID}
      BackdropProps={{ testId: testId && `backdrop-${testId}` }}
      testId={testId}
    >
      {/* Report steps unmount with the dialog, so that the next report starts from the first page. */}
      <UserReportSteps {...steps} />
    </Dialog>
  );
}

function UserReportSteps({
  seller,
  reasons,
  onClose,
  onSubmit,
  required = false,
  testId,
}: UserReportStepsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { path, sent, choose, goBack, submit } = useReportSteps<UserReportReason>(([main, sub], values) =>
    onSubmit({ mainSelection: main?.value ?? '', subSelection: sub?.value, ...values }),
  );
  const [main, sub] = path;
  const selectMessage = path.map(({ label }) => label).join(', ');
  const allReasons = [...reasons, ...useNoneOfTheAbove(required)];
  const choices = main ? (!sub && main.options) || [] : allReasons;

  return (
    <>
      <DialogHeader
        title={formatMessage(messages.title)}
        DialogTitleProps={{ id: TITLE_ID }}
        backAction={goBack && { onClick: goBack }}
        closeAction={{ onClick: onClose, icon: CloseOutlinedRight }}
        testId={testId && `${testId}DialogHeader`}
      />
      {sent && <ReportSentNotice />}
      <Box cx={styles.seller}>
        <Avatar {...seller.avatar} />
        <Text variant="primaryBody1" cx={styles.name}>
          {seller.name}
        </Text>
      </Box>
      {sent ? (
        <ReportSuccessPage
          selectMessage={selectMessage}
          note={sent.note}
          handleClose={onClose}
          testId={testId && `success-${testId}`}
        >
          {sent.blockUser && (
            <ReportSummary title={formatMessage(messages.blockedUser)}>
              <Text variant="inherit">
                {formatMessage(messages.blockUserText)} <LearnMore />
              </Text>
            </ReportSummary>
          )}
        </ReportSuccessPage>
      ) : !main || choices.length > 0 ? (
        <ReportReasonPage
          key={path.length}
          question={formatMessage(messages.question)}
          subTitle={main?.label}
          reasons={choices}
          onChoose={choose}
        />
      ) : (
        <ReportFormPage
          selectMessage={selectMessage}
          requireNote={main.value === NONE_OF_THE_ABOVE_ID}
          onSubmit={submit}
          testId={testId && `form-${testId}`}
        >
          <Box>
            <BlockUserSwitch
              title={formatMessage(messages.blockUser)}
              description={formatMessage(messages.blockUserText)}
              getLabel={(enabledType) => formatMessage(blockUserSwitchMessage, { enabledType })}
            />
            <LearnMore />
          </Box>
          <Divider />
          <ErrorLine />
        </ReportFormPage>
      )}
    </>
  );
}

function LearnMore() {
  const { formatMessage } = useIntl();
  const { showInBrowser } = useInAppBrowser();
  // The help article opens over the dialog: a screen of the app would open below it.
  const openArticle = () =>
    showInBrowser(
      getHelpCenterUrl(getWebsiteUrl(loadEnvironment()), `/articles/${HelpArticleId.ReportUserItem}`),
    );
  return (
    <Link aria-label={formatMessage(messages.learnMoreLabel)} onClick={openArticle}>
      {formatMessage(messages.learnMore)}
    </Link>
  );
}

function ErrorLine() {
  const { formatMessage } = useIntl();
  const { status } = useFormikContext();
  const { message } = useInfoFromError(status);
  return (
    <ErrorText variant="primaryBody2">{status && `${formatMessage(messages.error)} ${message}`}</ErrorText>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  seller: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(1, 2) },
  name: { flex: 1 },
}));
