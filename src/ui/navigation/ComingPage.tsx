import { useRoute } from '@react-navigation/native';
import { Typography, VStack } from '@/design-system';
import { Screen } from '../screen/Screen';

/** Stands in for a page that the app has no code for yet. */
export const ComingPage = () => (
  <Screen variant="center-aligned">
    <ComingNote />
  </Screen>
);

export function ComingNote() {
  const { name } = useRoute();
  return (
    <VStack flex alignItems="center" justifyContent="center" padding={32} spacing={8}>
      <Typography variant="titleMedium" align="center">
        This page is still to come
      </Typography>
      <Typography variant="bodyMedium" align="center" textColor="secondary">
        {name}
      </Typography>
    </VStack>
  );
}
