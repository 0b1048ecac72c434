import { useExperiment } from '@/config/experiments/useExperiment';

/** How the buttons below a listing look: the first one stands out, and the others may wait behind an ellipsis. */
export const usePromoteSellingDashboardCtas = () =>
  useExperiment('sell_promote_selling_dashboard_ctas').value;
