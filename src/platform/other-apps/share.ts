import Share from 'react-native-share';
import { OS } from '../device/os';

export interface SharedText {
  title?: string;
  text: string;
  /** Address of the picture shown beside the title in the sheet of iOS. */
  icon?: string;
}

/**
 * Opens the system's share sheet; success is false when the person closed it. Android says so whatever they have done:
 * nothing may depend on it. Rejects when the sheet can't open.
 */
export const openShareSheet = ({ title, text, icon }: SharedText): Promise<{ success: boolean }> =>
  Share.open(
    OS === 'ios'
      ? {
          failOnCancel: false,
          activityItemSources: [
            {
              placeholderItem: { type: 'text', content: text },
              item: { default: { type: 'text', content: text } },
              subject: { default: title ?? '' },
              linkMetadata: { title, icon },
            },
          ],
        }
      : { title, subject: title, message: text, failOnCancel: false },
  );
