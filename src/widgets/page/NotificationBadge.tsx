import { StyleSheet, View } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';

/** A dot on the corner of whatever it stands in while one of the member's documents is rejected. */
export function NotificationBadge({ size = 10 }: { size?: number }) {
  const { user } = useUserProfilesCache().data;
  if (!user.anyKycRejected) return null;
  return <View style={[styles.dot, { width: size, height: size, borderRadius: size }]} />;
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 0, right: 0, backgroundColor: '#EE5457' },
});
