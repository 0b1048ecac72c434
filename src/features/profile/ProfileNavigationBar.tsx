import { useIntl } from 'react-intl';
import { type AccountScreenNames, PublicProfileScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { sameId } from '@/data/ids';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDShareIcon } from '@/frame/LDShareIcon';
import { useActionSheet } from '@/frame/useActionSheet';
import { ReportReasonType } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDActionClose } from '@/kit/native/icons/LDActionClose';
import { LDActionEllipsisFill } from '@/kit/native/icons/LDActionEllipsisFill';
import { LDActionReportLine } from '@/kit/native/icons/LDActionReportLine';
import { LDNavigationBar, type NavigationBarItem } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ReportRoute } from '@/navigation/routes/people';
import { useAuthUserId } from '@/state/session/session';
import type { PublicProfile } from './PublicProfile';
import { profileMenuMessage, profileMessages } from './profile.messages';
import { useShareUser } from './useShareUser';

const { Cancel, Report, Share, ShareOrReport } = PublicProfileScreenElement;

interface ProfileNavigationBarProps {
  profile: Pick<PublicProfile, 'userId' | 'notActive'>;
  /** Shares something else than the link to the person's own profile. */
  share?: () => void;
  /** Name of this kind of profile in analytics. */
  screen: AccountScreenNames;
}

/** Header of a profile: the way back, and buttons to share and to report it. */
export function ProfileNavigationBar({ profile, share: shareLink, screen }: ProfileNavigationBarProps) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const { shareUser } = useShareUser();
  const userId = String(profile.userId);
  const isOwn = sameId(useAuthUserId(), userId);
  const { trackPublicProfileElementClick, trackPublicProfileShareDialogueActionClick: trackChoice } =
    LDAccountAnalyticsController;

  const share = () => {
    trackChoice(Share, screen);
    if (shareLink) shareLink();
    else shareUser(userId);
  };
  const report = () => {
    trackChoice(Report, screen);
    // A store without an owner's account can't be reported.
    if (!profile.userId) return;
    LDNavigation.navigateToRoute(ReportRoute.ReportReasons, {
      id: userId,
      reportType: ReportReasonType.User,
    });
  };
  const openMenu = () => {
    trackPublicProfileElementClick(screen, ShareOrReport);
    LDAccountAnalyticsController.trackPublicProfileShareDialogueShow(screen);
    show(
      {
        options: [commonActions.share, commonActions.report, commonActions.cancel].map((label) =>
          formatMessage(label),
        ),
        icons: [LDShareIcon, LDActionReportLine, LDActionClose],
        cancelButtonIndex: 2,
        destructiveButtonIndex: 1,
      },
      (index) => {
        const choice = [share, report][index];
        if (choice) choice();
        else trackChoice(Cancel, screen);
      },
    );
  };

  const action: NavigationBarItem = isOwn
    ? {
        icon: LDShareIcon,
        accessibilityLabel: formatMessage(commonActions.share),
        suffixTestID: '.share',
        pressHandler: share,
      }
    : {
        icon: LDActionEllipsisFill,
        accessibilityLabel: formatMessage(profileMenuMessage),
        suffixTestID: '.ellipsis',
        pressHandler: openMenu,
      };

  return (
    <LDNavigationBar
      title={formatMessage(profileMessages.title)}
      leftItems={[getLDNavigationBackButton()]}
      rightItems={profile.notActive ? [] : [action]}
      baseTestID="user-public-profile"
    />
  );
}
