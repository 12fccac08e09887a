/*
 * Works out from the login, the gateway's configuration and its reported uplink which picture and
 * which buttons the owner sees. On focus it checks whose account the gateway belongs to, and loads
 * the linked services if they aren't known. The uplink is cleared when the page opens, so a linked
 * gateway shows a loader until it has reported anew. From there the page leads to the login, the
 * network set-up, the linking with Alexa or the cloud settings.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { hasSessionEnded, outlineOf } from '@/cloud/client/errors';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, CompatIcon, observerFC, Typography, useTheme, VStack } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { useSnackbar } from '@/ui/feedback/SnackbarViewContainer';
import { PageLoader } from '@/ui/navigation/PageLoader';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { useActiveNetwork, useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { ALEXA_COLOR } from '../../cloud/ALEXA_COLOR';
import { failureText } from '../../cloud/cloudFailure';
import { useCloudTask } from '../../cloud/useCloudTask';

const { cloud, link, fully_configured, network_configuration } = tk.gateway;
const { controls, upgrade } = tk.device_settings;
const ids = testIds.device.gateway;

/** How the gateway's owner stands with the cloud and the voice assistant, and what is still to be done. */
export const GatewayUserScreen = observerFC<{ gateway: DeviceOfKind<'gateway'> }>(
  'GatewayUserScreen',
  ({ gateway }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { navigate } = useRootNavigation();
    const network = useActiveNetwork();
    const cloudStore = useCloudStore();
    // Reading these in the render makes the observer draw the page again when they change, and the
    // effects below depend on two of them.
    const { isLoggedIn, areClientsKnown, isAlexaMissing } = cloudStore;
    const { addItem } = useSnackbar();
    const linking = useCloudTask();
    const { own, id, logger, reach } = gateway;
    const { isNetworkConnected } = reach;
    // What it has told on an earlier visit may be long ago.
    useEffect(() => own.setUplink(undefined), [own]);
    // Its owner may come back from the pages of the account, where the network can be deleted.
    useFocusEffect(
      useCallback(() => {
        // Needs a network and a login. A failure is just logged, and the page goes on with what it
        // knows.
        const checkAccount = () => {
          if (!network || !isLoggedIn) return;
          own
            .checkAccount(network, cloudStore)
            .catch((error) => logger.debug('the cloud does not tell whose gateway it is', outlineOf(error)));
        };
        // Without a connection to the network there is no gateway to wait for, so the account is
        // checked at once. `checkAccount` returns nothing, hence no clean-up in this case.
        if (!isNetworkConnected) return checkAccount();
        // Without the router, the cloud may be out of reach, too.
        const waiting = own.awaitConnection(checkAccount);
        // Ends the waiting when the page loses focus or a dependency changes, so that no second
        // subscription runs beside the next one.
        return () => waiting.unsubscribe();
      }, [own, logger, network, cloudStore, isLoggedIn, isNetworkConnected]),
    );

    // The cloud may have been out of reach when the app started.
    useFocusEffect(
      useCallback(() => {
        // Once the clients are known, coming back to the page doesn't load them again.
        if (!isLoggedIn || areClientsKnown) return;
        runPromiseSafe(cloudStore.loadLinkedClients()).catch((error) =>
          logger.debug('the cloud does not tell which services are linked', outlineOf(error)),
        );
      }, [logger, cloudStore, isLoggedIn, areClientsKnown]),
    );
    // An ended session adds no snackbar: `||` calls `addItem` just for other errors.
    const linkAlexa = () =>
      linking.run(cloudStore.linkWithAlexa(), {
        // Whoever is logged out sees so on this page.
        failed: (error) => hasSessionEnded(error) || addItem({ type: 'error', label: t(failureText(error)) }),
        endsWithPage: true,
      });

    // An account alone doesn't connect a gateway.
    const isLinked = isLoggedIn && own.configState.state === 'done';
    // An uplink that is still undefined means no report yet. Without a network connection none is
    // waited for, so the page is drawn instead of loading on. All hooks are above this return.
    if (isLinked && !own.uplink && isNetworkConnected) return <PageLoader />;
    // "silent" counts as offline, too, but gets its own text and no connect button.
    const isSilent = own.uplink === 'silent';
    const isOffline = isSilent || own.uplink === 'offline';
    // Example: logged in, state "done" and uplink "offline" gives `isLinked` true and
    // `isConnected` false, so the button offers the network configuration. With the uplink
    // "online" or any other value, the page says that all is set up or offers Alexa.
    const isConnected = isLinked && !isOffline;
    // Kept as one value because it is used in two ways: as the target of the button when logged
    // in, and as a route to go on to after a login.
    const setUp = {
      name: 'RootGatewayConfigScreen',
      params: {
        // One that is in the cloud has found the internet before.
        screen:
          own.isInCloud && !isOffline ? 'GatewayConfiguringScreen' : 'GatewayNetworkConfigurationScreen',
        params: { gatewayId: id },
      },
    } as const;
    // Passes on two routes, this device's page first and the set-up after it, so that the login
    // can lead on to connecting the gateway.
    const logIn = () => {
      const onLoginResetState = [{ name: 'DeviceScreen', params: { deviceId: id } }, setUp] as const;
      navigate('RootCloudScreen', { screen: 'CloudInfoScreen', params: { onLoginResetState } });
    };
    // The cases are tried in order: a silent gateway, then a missing Alexa link, then the general
    // picture. The connect button is left out if the gateway is connected or silent, and the cloud
    // settings need just a login.
    return (
      <VStack
        flex
        alignItems="center"
        justifyContent="center"
        spacing={spacing(3)}
        paddingBottom={spacing(2)}
      >
        {isSilent ? (
          <ErrorPlaceholder title={t(upgrade.not_reachable.title)} subtitle={t(controls.unreachable_hint)} />
        ) : isConnected && isAlexaMissing ? (
          <VStack alignItems="center" spacing={spacing(2)} padding={spacing(2)}>
            <CompatIcon kind="services/alexa" size={spacing(16)} color={ALEXA_COLOR} />
            <Typography variant="headlineSmall" role="heading" align="center">
              {t(link.alexa)}
            </Typography>
            <Typography align="center" preventWrapSingleWord>
              {t(link.alexa_info)}
            </Typography>
          </VStack>
        ) : (
          <>
            <YieldingIllustration source={illustrations.devicecloud} />
            <ImagePlaceholderTitle>
              {t(isConnected ? fully_configured : cloud.connect.info)}
            </ImagePlaceholderTitle>
          </>
        )}
        <VStack alignItems="center" spacing={spacing(1)}>
          {isConnected || isSilent ? null : (
            <Button
              variant="filled"
              testID={ids.connect}
              onPress={isLoggedIn ? () => navigate(setUp.name, setUp.params) : logIn}
            >
              {t(isLinked ? network_configuration.title : cloud.connect.button)}
            </Button>
          )}
          {isConnected && isAlexaMissing ? (
            <Button variant="filled" testID={ids.alexa} loading={linking.isRunning} onPress={linkAlexa}>
              {t(link.alexa)}
            </Button>
          ) : null}
          {isLoggedIn ? (
            <Button
              testID={ids.settings}
              onPress={() => navigate('RootCloudScreen', { screen: 'CloudOverviewScreen' })}
            >
              {t(cloud.settings_button)}
            </Button>
          ) : null}
        </VStack>
      </VStack>
    );
  },
);
