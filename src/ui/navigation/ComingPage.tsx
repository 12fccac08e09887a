import { useRoute } from '@react-navigation/native';
import { Typography, VStack } from '@/design-system';
import { Screen } from '../screen/Screen';

/** Stands in for a page that the app has no code for yet. */
export function ComingPage() {
  const { name } = useRoute();
  return (
    <Screen variant="center-aligned">
      <VStack flex alignItems="center" justifyContent="center" padding={32} spacing={8}>
        <Typography variant="titleMedium" align="center">
          This page is still to come
        </Typography>
        <Typography variant="bodyMedium" align="center" textColor="secondary">
          {name}
        </Typography>
      </VStack>
    </Screen>
  );
}
