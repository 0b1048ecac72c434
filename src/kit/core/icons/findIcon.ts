import { ActiveLead } from './ActiveLead';
import { AddAlertFilled } from './AddAlertFilled';
import { AddAlertOutlined } from './AddAlertOutlined';
import { AddReaction } from './AddReaction';
import { AlertActive } from './AlertActive';
import { AlertFill } from './AlertFill';
import { AlertWithSearch } from './AlertWithSearch';
import { AlertWithSearchFill } from './AlertWithSearchFill';
import { Amex } from './Amex';
import { AnalyticsOutlined } from './AnalyticsOutlined';
import { AppleSignIn } from './AppleSignIn';
import { Appliances } from './Appliances';
import { ArrowUpLine } from './ArrowUpLine';
import { AutoExpiredRefundExpired } from './AutoExpiredRefundExpired';
import { AutoFlash } from './AutoFlash';
import { AvatarEmployer } from './AvatarEmployer';
import { AvatarStore } from './AvatarStore';
import { AvatarUser } from './AvatarUser';
import { AvatarUserSquare } from './AvatarUserSquare';
import { BabiesKidsOutlined } from './BabiesKidsOutlined';
import { BackArrowOutlined } from './BackArrowOutlined';
import { BackArrowOutlinedLeft } from './BackArrowOutlinedLeft';
import { BankAccountVerification } from './BankAccountVerification';
import { BarChartOutlined } from './BarChartOutlined';
import { Bell } from './Bell';
import { BellOutlined } from './BellOutlined';
import { BigLock } from './BigLock';
import { Bookmark } from './Bookmark';
import { BookmarkOutlined } from './BookmarkOutlined';
import { BookmarkSearch } from './BookmarkSearch';
import { BookmarkSearchOutlined } from './BookmarkSearchOutlined';
import { BusinessBlueFilled } from './BusinessBlueFilled';
import { BusinessIndustrialOutlined } from './BusinessIndustrialOutlined';
import { BusinessPromotionsDesktop } from './BusinessPromotionsDesktop';
import { BuyingOutlined } from './BuyingOutlined';
import { BuyNowCheck } from './BuyNowCheck';
import { CalendarOutlined } from './CalendarOutlined';
import { Camera } from './Camera';
import { CameraOutlined } from './CameraOutlined';
import { CameraRollOutlined } from './CameraRollOutlined';
import { CaramelLogo } from './CaramelLogo';
import { CarBuyerProfile } from './CarBuyerProfile';
import { CarBuyerProfileSystemMessage } from './CarBuyerProfileSystemMessage';
import { CarHandoff } from './CarHandoff';
import { CarOutlined } from './CarOutlined';
import { CarsTrucks } from './CarsTrucks';
import { CategoriesOutlined } from './CategoriesOutlined';
import { Cellphone } from './Cellphone';
import { CertaloVerification } from './CertaloVerification';
import { CertaloVerificationBadge } from './CertaloVerificationBadge';
import { CheckOutlined } from './CheckOutlined';
import { ChevronDown } from './ChevronDown';
import { ChevronDownOutlined } from './ChevronDownOutlined';
import { ChevronDownOutlinedSmall } from './ChevronDownOutlinedSmall';
import { ChevronLeftOutlined } from './ChevronLeftOutlined';
import { ChevronLeftOutlinedLeft } from './ChevronLeftOutlinedLeft';
import { ChevronRightOutlined } from './ChevronRightOutlined';
import { ChevronRightOutlinedRight } from './ChevronRightOutlinedRight';
import { ChevronUpDown } from './ChevronUpDown';
import { ChevronUpOutlined } from './ChevronUpOutlined';
import { Clear } from './Clear';
import { ClearOutlined } from './ClearOutlined';
import { Clock } from './Clock';
import { ClockFilled } from './ClockFilled';
import { CloseOutlined } from './CloseOutlined';
import { CloseOutlinedLeft } from './CloseOutlinedLeft';
import { CloseOutlinedRight } from './CloseOutlinedRight';
import { CollectablesArtOutlined } from './CollectablesArtOutlined';
import { CommunityFilledIcon } from './CommunityFilledIcon';
import { CommunityOutlinedIcon } from './CommunityOutlinedIcon';
import { CopyToClipboard } from './CopyToClipboard';
import { Coupon } from './Coupon';
import { CouponOutlined } from './CouponOutlined';
import { CreditCardOutlined } from './CreditCardOutlined';
import type { SvgIconComponent } from './createSvgIcon';
import { Delete } from './Delete';
import { DeleteOutlined } from './DeleteOutlined';
import { Delivered } from './Delivered';
import { DeniedFailureCanceledOffer } from './DeniedFailureCanceledOffer';
import { DinersClub } from './DinersClub';
import { Discover } from './Discover';
import { Dropdown } from './Dropdown';
import { DropdownUp } from './DropdownUp';
import { EarlyAccess } from './EarlyAccess';
import { EarlyAccessOutlined } from './EarlyAccessOutlined';
import { EarlyAccessPurple } from './EarlyAccessPurple';
import { EditOutlined } from './EditOutlined';
import { EditText } from './EditText';
import { ElectronicsMediaOutlined } from './ElectronicsMediaOutlined';
import { Ellipsis } from './Ellipsis';
import { Email } from './Email';
import { EmailOutlined } from './EmailOutlined';
import { EmailVerification } from './EmailVerification';
import { EmailVerificationBadge } from './EmailVerificationBadge';
import { ErrorOutlined } from './ErrorOutlined';
import { EventDetailCalendarOutlined } from './EventDetailCalendarOutlined';
import { Experiments } from './Experiments';
import { ExpiredJobEmptyState } from './ExpiredJobEmptyState';
import { Export } from './Export';
import { EyeHideOutlined } from './EyeHideOutlined';
import { Facebook } from './Facebook';
import { FacebookVerification } from './FacebookVerification';
import { FacebookVerificationBadge } from './FacebookVerificationBadge';
import { Failed } from './Failed';
import { FashionOutlined } from './FashionOutlined';
import { FilterOutlined } from './FilterOutlined';
import { Flash } from './Flash';
import { FlipCamera } from './FlipCamera';
import { FollowersEmptyState } from './FollowersEmptyState';
import { ForumsOutlined } from './ForumsOutlined';
import { FriendsOutlined } from './FriendsOutlined';
import { FullStar } from './FullStar';
import { Furniture } from './Furniture';
import { GasTankOutlined } from './GasTankOutlined';
import { GeneralOutlined } from './GeneralOutlined';
import { GoogleSignIn } from './GoogleSignIn';
import { GreenCheck } from './GreenCheck';
import { GreenEmailOutline } from './GreenEmailOutline';
import { GreenPhoneOutline } from './GreenPhoneOutline';
import { Gyrant } from './Gyrant';
import { HalfGreenCheck } from './HalfGreenCheck';
import { HappyGroupHero } from './HappyGroupHero';
import { HealthBeautyOutlined } from './HealthBeautyOutlined';
import { Heart } from './Heart';
import { HeartOutlined } from './HeartOutlined';
import { HelpOutlined } from './HelpOutlined';
import { Home } from './Home';
import { HomeGardenOutlined } from './HomeGardenOutlined';
import { HomeOutlined } from './HomeOutlined';
import { IdentityVerification } from './IdentityVerification';
import { Inbox } from './Inbox';
import { InboxOutlined } from './InboxOutlined';
import { Info } from './Info';
import { InfoOutlined } from './InfoOutlined';
import { InlineChallengeCongratsHeader } from './InlineChallengeCongratsHeader';
import { InlineChallengeLockAndKey } from './InlineChallengeLockAndKey';
import { JCB } from './JCB';
import { Jewelry } from './Jewelry';
import { JobEmptyState } from './JobEmptyState';
import { Jobs } from './Jobs';
import { JobsOutlined } from './JobsOutlined';
import { JoinLindoraPro } from './JoinLindoraPro';
import { LightBulbOutlined } from './LightBulbOutlined';
import { LindoraReview } from './LindoraReview';
import { LinkOutlined } from './LinkOutlined';
import { List } from './List';
import { LoadSyncError } from './LoadSyncError';
import { LocalBusinessOutlined } from './LocalBusinessOutlined';
import { LocalEvents } from './LocalEvents';
import { LocalEventsOutlined } from './LocalEventsOutlined';
import { LocalNews } from './LocalNews';
import { LocalNewsOutlined } from './LocalNewsOutlined';
import { Lock } from './Lock';
import { LockCheck } from './LockCheck';
import { LockCheckOutlined } from './LockCheckOutlined';
import { LockMoney } from './LockMoney';
import { MapEmptyState } from './MapEmptyState';
import { MasterCard } from './MasterCard';
import { MessagesEmptyState } from './MessagesEmptyState';
import { MeterOutlined } from './MeterOutlined';
import { MissingPhoto } from './MissingPhoto';
import { Motorcycle } from './Motorcycle';
import { MyListings } from './MyListings';
import { MyListingsOutlined } from './MyListingsOutlined';
import { MyOffers } from './MyOffers';
import { MyOffersOutlined } from './MyOffersOutlined';
import { NetworkConnectionLostOutlined } from './NetworkConnectionLostOutlined';
import { NoAdsSparkleBlue } from './NoAdsSparkleBlue';
import { NoAdsSparklePurple } from './NoAdsSparklePurple';
import { NoFlash } from './NoFlash';
import { Notifications } from './Notifications';
import { NotificationsEmptyState } from './NotificationsEmptyState';
import { NotificationsOutlined } from './NotificationsOutlined';
import { OnLindoraFlag } from './OnLindoraFlag';
import { OpenLetterWithBackgroundHero } from './OpenLetterWithBackgroundHero';
import { OpenNewTabOutlined } from './OpenNewTabOutlined';
import { Pause } from './Pause';
import { PetSuppliesOutlined } from './PetSuppliesOutlined';
import { Phone } from './Phone';
import { PhoneOutlined } from './PhoneOutlined';
import { PhoneVerification } from './PhoneVerification';
import { PhoneVerificationBadge } from './PhoneVerificationBadge';
import { Photo } from './Photo';
import { PhotoOutlined } from './PhotoOutlined';
import { PhotoVerification } from './PhotoVerification';
import { PhotoVerificationBadge } from './PhotoVerificationBadge';
import { Pin } from './Pin';
import { Pinned } from './Pinned';
import { PinnedOutlined } from './PinnedOutlined';
import { PinOutlined } from './PinOutlined';
import { Play } from './Play';
import { PlusOutlined } from './PlusOutlined';
import { PointerOutlined } from './PointerOutlined';
import { PostNewListing } from './PostNewListing';
import { PostNewListingOutlined } from './PostNewListingOutlined';
import { PostOutlined } from './PostOutlined';
import { PoweredByStripe } from './PoweredByStripe';
import { PremiumCheck } from './PremiumCheck';
import { PremiumDiamond } from './PremiumDiamond';
import { PremiumDiamondSparkle } from './PremiumDiamondSparkle';
import { PremiumGem } from './PremiumGem';
import { PremiumGemOutlined } from './PremiumGemOutlined';
import { PremiumScreenExample } from './PremiumScreenExample';
import { PriceTag } from './PriceTag';
import { PriorityInboxBlue } from './PriorityInboxBlue';
import { PriorityInboxPurple } from './PriorityInboxPurple';
import { PriorityInboxRanking } from './PriorityInboxRanking';
import { Profile } from './Profile';
import { ProfileOutlined } from './ProfileOutlined';
import { Promote } from './Promote';
import { PromotedRocketColor } from './PromotedRocketColor';
import { PromotedRocketSolid } from './PromotedRocketSolid';
import { PromoteOutlined } from './PromoteOutlined';
import { PupConfused } from './PupConfused';
import { PurpleGem } from './PurpleGem';
import { QuickReplies } from './QuickReplies';
import { ReceiptsOutlined } from './ReceiptsOutlined';
import { RecentSearch } from './RecentSearch';
import { RedCheck } from './RedCheck';
import { Rentals } from './Rentals';
import { RentalsOutlined } from './RentalsOutlined';
import { ReportFlagOutlined } from './ReportFlagOutlined';
import { ReviewsSuccess } from './ReviewsSuccess';
import { Rotate } from './Rotate';
import { SafetyTip } from './SafetyTip';
import { SaveToCalendarOutlined } from './SaveToCalendarOutlined';
import { SearchAlert } from './SearchAlert';
import { SearchAlertsOutlined } from './SearchAlertsOutlined';
import { SearchOutlined } from './SearchOutlined';
import { Seen } from './Seen';
import { SellerListingsEmptyState } from './SellerListingsEmptyState';
import { SellingEmptyState } from './SellingEmptyState';
import { SellingOutlined } from './SellingOutlined';
import { Services } from './Services';
import { ServicesOutlined } from './ServicesOutlined';
import { ShareOutlined } from './ShareOutlined';
import { ShieldPurchaseProtection } from './ShieldPurchaseProtection';
import { ShippingBox } from './ShippingBox';
import { ShippingBoxCheckOutlined } from './ShippingBoxCheckOutlined';
import { ShippingRefundMoney } from './ShippingRefundMoney';
import { ShippingTruck } from './ShippingTruck';
import { ShippingTruckLegacy } from './ShippingTruckLegacy';
import { ShippingTruckOutlined } from './ShippingTruckOutlined';
import { SimplePurpleGem } from './SimplePurpleGem';
import { SortBars } from './SortBars';
import { Sorting } from './Sorting';
import { Sparkles } from './Sparkles';
import { SportsOutdoorsOutlined } from './SportsOutdoorsOutlined';
import { Star } from './Star';
import { StoreFrontOutlined } from './StoreFrontOutlined';
import { Success } from './Success';
import { SuccessCheckAccepted } from './SuccessCheckAccepted';
import { TermsOfService } from './TermsOfService';
import { ThumbsDown } from './ThumbsDown';
import { ThumbsDownOutlined } from './ThumbsDownOutlined';
import { ThumbsUp } from './ThumbsUp';
import { ThumbsUpOutlined } from './ThumbsUpOutlined';
import { TicketsOutlined } from './TicketsOutlined';
import { Tools } from './Tools';
import { ToysGamesHobbies } from './ToysGamesHobbies';
import { ToysGamesHobbiesOutlined } from './ToysGamesHobbiesOutlined';
import { UnblockOutlined } from './UnblockOutlined';
import { UnpinnedOutlined } from './UnpinnedOutlined';
import { UnreadBubble } from './UnreadBubble';
import { UpArrow } from './UpArrow';
import { VehiclesOutlined } from './VehiclesOutlined';
import { Visa } from './Visa';
import { Warning } from './Warning';
import { WarningOutlined } from './WarningOutlined';
import { WebsiteOutlined } from './WebsiteOutlined';
import { WeddingOutlined } from './WeddingOutlined';

const icons: Record<string, SvgIconComponent> = {
  ActiveLead,
  AddAlertFilled,
  AddAlertOutlined,
  AddReaction,
  AlertActive,
  AlertFill,
  AlertWithSearch,
  AlertWithSearchFill,
  Amex,
  AnalyticsOutlined,
  AppleSignIn,
  Appliances,
  ArrowUpLine,
  AutoExpiredRefundExpired,
  AutoFlash,
  AvatarEmployer,
  AvatarStore,
  AvatarUser,
  AvatarUserSquare,
  BabiesKidsOutlined,
  BackArrowOutlined,
  BackArrowOutlinedLeft,
  BankAccountVerification,
  BarChartOutlined,
  Bell,
  BellOutlined,
  BigLock,
  Bookmark,
  BookmarkOutlined,
  BookmarkSearch,
  BookmarkSearchOutlined,
  BusinessBlueFilled,
  BusinessIndustrialOutlined,
  BusinessPromotionsDesktop,
  BuyNowCheck,
  BuyingOutlined,
  CalendarOutlined,
  Camera,
  CameraOutlined,
  CameraRollOutlined,
  CaramelLogo,
  CarBuyerProfile,
  CarBuyerProfileSystemMessage,
  CarHandoff,
  CarOutlined,
  CarsTrucks,
  CategoriesOutlined,
  Cellphone,
  CertaloVerification,
  CertaloVerificationBadge,
  CheckOutlined,
  ChevronDown,
  ChevronDownOutlined,
  ChevronDownOutlinedSmall,
  ChevronLeftOutlined,
  ChevronLeftOutlinedLeft,
  ChevronRightOutlined,
  ChevronRightOutlinedRight,
  ChevronUpDown,
  ChevronUpOutlined,
  Clear,
  ClearOutlined,
  Clock,
  ClockFilled,
  CloseOutlined,
  CloseOutlinedLeft,
  CloseOutlinedRight,
  CollectablesArtOutlined,
  CommunityFilledIcon,
  CommunityOutlinedIcon,
  CopyToClipboard,
  Coupon,
  CouponOutlined,
  CreditCardOutlined,
  Delete,
  DeleteOutlined,
  Delivered,
  DeniedFailureCanceledOffer,
  DinersClub,
  Discover,
  Dropdown,
  DropdownUp,
  EarlyAccess,
  EarlyAccessOutlined,
  EarlyAccessPurple,
  EditOutlined,
  EditText,
  ElectronicsMediaOutlined,
  Ellipsis,
  Email,
  EmailOutlined,
  EmailVerification,
  EmailVerificationBadge,
  ErrorOutlined,
  EventDetailCalendarOutlined,
  Experiments,
  ExpiredJobEmptyState,
  Export,
  EyeHideOutlined,
  Facebook,
  FacebookVerification,
  FacebookVerificationBadge,
  Failed,
  FashionOutlined,
  FilterOutlined,
  Flash,
  FlipCamera,
  FollowersEmptyState,
  ForumsOutlined,
  FriendsOutlined,
  FullStar,
  Furniture,
  GasTankOutlined,
  GeneralOutlined,
  GoogleSignIn,
  GreenCheck,
  GreenEmailOutline,
  GreenPhoneOutline,
  Gyrant,
  HalfGreenCheck,
  HappyGroupHero,
  HealthBeautyOutlined,
  Heart,
  HeartOutlined,
  HelpOutlined,
  Home,
  HomeGardenOutlined,
  HomeOutlined,
  IdentityVerification,
  Inbox,
  InboxOutlined,
  Info,
  InfoOutlined,
  InlineChallengeCongratsHeader,
  InlineChallengeLockAndKey,
  JCB,
  Jewelry,
  JobEmptyState,
  Jobs,
  JobsOutlined,
  JoinLindoraPro,
  LightBulbOutlined,
  LindoraReview,
  LinkOutlined,
  List,
  LoadSyncError,
  LocalBusinessOutlined,
  LocalEvents,
  LocalEventsOutlined,
  LocalNews,
  LocalNewsOutlined,
  Lock,
  LockCheck,
  LockCheckOutlined,
  LockMoney,
  MapEmptyState,
  MasterCard,
  MessagesEmptyState,
  MeterOutlined,
  MissingPhoto,
  Motorcycle,
  MyListings,
  MyListingsOutlined,
  MyOffers,
  MyOffersOutlined,
  NetworkConnectionLostOutlined,
  NoAdsSparkleBlue,
  NoAdsSparklePurple,
  NoFlash,
  Notifications,
  NotificationsEmptyState,
  NotificationsOutlined,
  OnLindoraFlag,
  OpenLetterWithBackgroundHero,
  OpenNewTabOutlined,
  Pause,
  PetSuppliesOutlined,
  Phone,
  PhoneOutlined,
  PhoneVerification,
  PhoneVerificationBadge,
  Photo,
  PhotoOutlined,
  PhotoVerification,
  PhotoVerificationBadge,
  Pin,
  PinOutlined,
  Pinned,
  PinnedOutlined,
  Play,
  PlusOutlined,
  PointerOutlined,
  PostNewListing,
  PostNewListingOutlined,
  PostOutlined,
  PoweredByStripe,
  PremiumCheck,
  PremiumDiamond,
  PremiumDiamondSparkle,
  PremiumGem,
  PremiumGemOutlined,
  PremiumScreenExample,
  PriceTag,
  PriorityInboxBlue,
  PriorityInboxPurple,
  PriorityInboxRanking,
  Profile,
  ProfileOutlined,
  Promote,
  PromoteOutlined,
  PromotedRocketColor,
  PromotedRocketSolid,
  PupConfused,
  PurpleGem,
  QuickReplies,
  ReceiptsOutlined,
  RecentSearch,
  RedCheck,
  Rentals,
  RentalsOutlined,
  ReportFlagOutlined,
  ReviewsSuccess,
  Rotate,
  SafetyTip,
  SaveToCalendarOutlined,
  SearchAlert,
  SearchAlertsOutlined,
  SearchOutlined,
  Seen,
  SellerListingsEmptyState,
  SellingEmptyState,
  SellingOutlined,
  Services,
  ServicesOutlined,
  ShareOutlined,
  ShieldPurchaseProtection,
  ShippingBox,
  ShippingBoxCheckOutlined,
  ShippingRefundMoney,
  ShippingTruck,
  ShippingTruckLegacy,
  ShippingTruckOutlined,
  SimplePurpleGem,
  SortBars,
  Sorting,
  Sparkles,
  SportsOutdoorsOutlined,
  Star,
  StoreFrontOutlined,
  Success,
  SuccessCheckAccepted,
  TermsOfService,
  ThumbsDown,
  ThumbsDownOutlined,
  ThumbsUp,
  ThumbsUpOutlined,
  TicketsOutlined,
  Tools,
  ToysGamesHobbies,
  ToysGamesHobbiesOutlined,
  UnblockOutlined,
  UnpinnedOutlined,
  UnreadBubble,
  UpArrow,
  VehiclesOutlined,
  Visa,
  Warning,
  WarningOutlined,
  WebsiteOutlined,
  WeddingOutlined,
};

/**
 * The icon that data from the server names, if there is one. Holds every icon: load it with `import()`,
 * so that no first download carries it.
 */
export const findIcon = (name: string): SvgIconComponent | undefined =>
  Object.hasOwn(icons, name) ? icons[name] : undefined;
