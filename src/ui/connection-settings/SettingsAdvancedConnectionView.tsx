/*
 * Lays out the advanced settings for how a network repeats and relays messages, and for how far
 * requests for the time travel. All values and setters come in as props, and the view keeps none
 * of them. It first builds the presets and the parameters as keyed rows, then orders them by
 * platform and hands them to a group that draws them either bare or as one card. A switch for
 * group publishing appears above them only in debug mode, and only if the caller includes it.
 */
import { type ComponentProps, Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  createViewStyle,
  Divider,
  ErrorBox,
  isAndroid,
  isIOS,
  ListHeader,
  ListItemChips,
  ListItemSliderInput,
  observerFC,
  Switch,
  useTheme,
  VStack,
} from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { inCapitals } from '@/platform/writing';
import { CardListItem } from '../lists/CardListItem';
import { ListItemCheckbox } from '../lists/ListItemCheckbox';
import { ListSections } from '../lists/listSpacing';
import { SliderSettingHeader } from '../lists/SliderSettingHeader';

export interface SettingsAdvancedConnectionViewProps {
  isDebugMode: boolean;
  /**
   * This alone doesn't show the switch: debug mode must be on as well.
   */
  includeDisableGroupPublishingToggle: boolean;
  shouldAllPublishStatusToGroups: boolean;
  setShouldAllPublishStatusToGroups: (shouldPublish: boolean) => void;
  /**
   * Used by a press on the row, which carries no new value. The switch itself reports one and goes
   * through the setter above.
   */
  toggleShouldAllPublishStatusToGroups: () => void;
  defaultNetworkTransmissionCount: number;
  setDefaultNetworkTransmissionCount: (count: number) => void;
  /** Intervals are in milliseconds. */
  defaultNetworkTransmissionIntervalValue: number;
  onChangeNetworkInterval: (milliseconds: number) => void;
  defaultRelayCount: number;
  setDefaultRelayCount: (count: number) => void;
  defaultRelayIntervalValue: number;
  onChangeRelayInterval: (milliseconds: number) => void;
  /** 0: devices don't ask for the time. */
  defaultTimeClientTTL: number;
  onChangeTimeClientTTL: (ttl: number) => void;
  /**
   * The checkbox passes no value on, so the caller decides which reach applies when it is turned
   * on again.
   */
  toggleTimeClientPublish: () => void;
  /** The labels of the presets. */
  chips: readonly string[];
  /**
   * Receives the label itself, as the chips use it as their value too. Labels therefore have to
   * differ from one another.
   */
  onPressPreset: (label: string) => void;
}

const counts = { minimumValue: 1, maximumValue: 8, step: 1 };
/**
 * In milliseconds, like the values that the two interval sliders show: from 10 to 320 in steps of
 * 10.
 */
const intervals = { minimumValue: 10, maximumValue: 320, step: 10 };
/**
 * Starts at 1, because 0 means off. The slider can't switch the time requests off; only the
 * checkbox does that.
 */
const reach = { minimumValue: 1, maximumValue: 10, step: 1 };

/**
 * These are keys, not texts. They can be read once when the module loads, while the translation
 * happens on each render.
 */
const { parameter, group_publish, enable, global: all } = tk.advanced_settings;

/** How often and how fast the devices of a network send and pass on their messages. */
export const SettingsAdvancedConnectionView = observerFC<SettingsAdvancedConnectionViewProps>(
  'SettingsAdvancedConnectionView',
  (props) => {
    const { t } = useTranslation();
    const { defaultTimeClientTTL, toggleTimeClientPublish, chips, onPressPreset } = props;
    const title = t(all.parameter_header);
    // A plain function that returns an element, not a component. The key is set here because the
    // rows end up in an array, and the header's text key is different for each row.
    const parameterOf = (texts: { header: TextKey; description: TextKey }, slider: SliderProps) => (
      <Parameter key={texts.header} title={t(texts.header)} description={t(texts.description)} {...slider} />
    );
    // Built apart from the other rows since its place depends on the platform: last on Android,
    // first elsewhere.
    const presets = (
      <View key="presets">
        <SliderSettingHeader
          title={t(parameter.presets_header)}
          description={t(parameter.preset.description)}
        />
        <ListItemChips
          selectable={chips.map((label) => ({ label, value: label }))}
          selected=""
          onSelect={onPressPreset}
        />
      </View>
    );
    // Each row needs a key, the handwritten one included: the group below reuses it when it puts
    // dividers between rows. The time settings are a single row, so no divider comes between the
    // checkbox and its slider. That slider exists only while the reach is above 0, which keeps its
    // value within its range.
    const parameters = [
      parameterOf(parameter.network.retransmissions_count, {
        ...counts,
        value: props.defaultNetworkTransmissionCount,
        onValueChange: props.setDefaultNetworkTransmissionCount,
      }),
      parameterOf(parameter.network.transmissions_interval, {
        ...intervals,
        value: props.defaultNetworkTransmissionIntervalValue,
        onValueChange: props.onChangeNetworkInterval,
      }),
      parameterOf(parameter.relay.count, {
        ...counts,
        value: props.defaultRelayCount,
        onValueChange: props.setDefaultRelayCount,
      }),
      parameterOf(parameter.relay.interval, {
        ...intervals,
        value: props.defaultRelayIntervalValue,
        onValueChange: props.onChangeRelayInterval,
      }),
      <View key="timeClient">
        <SliderSettingHeader
          title={t(parameter.time.header)}
          description={t(parameter.time.description)}
          rightDetail={
            <ListItemCheckbox value={defaultTimeClientTTL > 0} onPress={toggleTimeClientPublish} />
          }
        />
        {defaultTimeClientTTL > 0 ? (
          <Parameter
            title={t(parameter.time_reach.header)}
            description={t(parameter.time_reach.description)}
            {...reach}
            value={defaultTimeClientTTL}
            onValueChange={props.onChangeTimeClientTTL}
          />
        ) : null}
      </View>,
    ];
    return (
      <VStack>
        <ErrorBox
          detailIcon="ui/error"
          title={t(enable.info.header)}
          description={t(enable.info.description)}
          style={boxMargins}
        />
        {props.includeDisableGroupPublishingToggle && props.isDebugMode ? (
          <ListSections>
            <CardListItem
              primary={t(group_publish.header)}
              secondary={t(group_publish.description)}
              onPress={props.toggleShouldAllPublishStatusToGroups}
              rightDetail={
                <Switch
                  value={props.shouldAllPublishStatusToGroups}
                  onValueChange={props.setShouldAllPublishStatusToGroups}
                />
              }
            />
          </ListSections>
        ) : null}
        <ListHeader>{isIOS ? inCapitals(title) : title}</ListHeader>
        <ParameterGroup>{isAndroid ? [...parameters, presets] : [presets, ...parameters]}</ParameterGroup>
      </VStack>
    );
  },
);

type SliderProps = ComponentProps<typeof ListItemSliderInput>;

/**
 * Trims the title for both the header and the slider's label, so that stray spaces in a
 * translation are neither shown nor spoken. The label comes before the other props, so a caller
 * can still replace it.
 */
const Parameter = ({
  title,
  description,
  ...slider
}: SliderProps & { title: string; description: string }) => (
  <View>
    <SliderSettingHeader title={title.trim()} description={description} />
    <ListItemSliderInput aria-label={title.trim()} {...slider} />
  </View>
);

/** One card on iPhones. */
function ParameterGroup({ children }: { children: readonly ReactElement[] }) {
  // The hook has to stay above the early return for Android, though its result is needed only for
  // the card.
  const { tokens, dark } = useTheme();
  // Android gets the bare rows without dividers. As they are returned as an array, React relies on
  // the keys they were given.
  if (isAndroid) return children;
  // The card is raised by a lighter surface in the dark theme and by the lightest neutral tone in
  // the light one.
  const backgroundColor = tokens[dark ? 'md.custom.color.surface.elevation2' : 'md.ref.palette.neutral100'];
  return (
    <View style={[card, { backgroundColor }]}>
      {children.map((parameterRow, index) => (
        <Fragment key={parameterRow.key}>
          {index > 0 ? <Divider /> : null}
          {parameterRow}
        </Fragment>
      ))}
    </View>
  );
}

const boxMargins = createViewStyle({ margin: 16 });
/**
 * Clipping the overflow keeps the rows and dividers inside the rounded corners.
 */
const card = createViewStyle({ marginHorizontal: 16, borderRadius: 10, overflow: 'hidden' });
