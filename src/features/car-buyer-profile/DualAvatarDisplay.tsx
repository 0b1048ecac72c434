import { useGetListingDetail } from '@/domain/listing/useGetListingDetail';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Box } from '@/kit/core/Box';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDAvatar } from '@/kit/native/LDAvatar';

const SIZE = 76;
const OVERLAP = 20;

/** The buyer beside the dealer of a listing. */
export function DualAvatarDisplay({ listingId }: { listingId: string }) {
  const { user } = useCurrentUser();
  const { data, loading } = useGetListingDetail(listingId, false);
  return (
    <Box cx={{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: SIZE }}>
      {loading && !data ? (
        <LDActivityIndicator />
      ) : (
        <>
          <LDAvatar size={SIZE} source={{ uri: user?.profile?.avatars?.xlImage }} />
          <Box cx={{ marginLeft: -OVERLAP }}>
            <LDAvatar size={SIZE} source={{ uri: data?.listing?.owner?.profile?.avatars?.xlImage }} />
          </Box>
        </>
      )}
    </Box>
  );
}
