/*
 * Shows the card components in four settings: surfaces and their parts, cards that reflect a
 * state, cards with a picture, and the progress of an operation. State lives only in StateCards,
 * where several cards share one flag; the other stories use fixed values and empty handlers, so a
 * press there shows the card's own reaction and nothing else.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CardCompact } from '../../cards/CardCompact';
import { CardDefault } from '../../cards/CardDefault';
import { CardDevice } from '../../cards/CardDevice';
import { CardGroup } from '../../cards/CardGroup';
import { CardSection } from '../../cards/CardSection';
import { CardSettingsHero } from '../../cards/CardSettingsHero';
import { CardTestGroup } from '../../cards/CardTestGroup';
import { Configuration } from '../../configuration/Configuration';
import { ControlCard } from '../../control-cards/ControlCard';
import { CompatIcon } from '../../icons/CompatIcon';
import { MaterialCard } from '../../material-card/MaterialCard';
import { Typography } from '../../typography/Typography';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * The bundler resolves this path at build time, so it has to stay a literal text, relative to this
 * folder. The same image serves as picture and as logo.
 */
const picture = require('../../../../assets/app/icon.png');

/**
 * Three parts: each variant enabled beside disabled, a card composed of headline, subhead, text
 * and actions, and a row of square cards. In that row the first two positions, 0 and 1, are
 * enabled and position 2 is not. The bulb occurs twice, so the key adds the position, giving
 * devices/bulb0 and devices/bulb2; the kind alone would clash. The caption below a square is
 * hidden from screen readers because the card already has the same label.
 */
function MaterialCards() {
  return (
    <VStack spacing={16}>
      {(['elevated', 'filled', 'outlined'] as const).map((variant) => (
        <HStack key={variant} spacing={16}>
          <MaterialCard.Container variant={variant} onPress={() => {}} style={{ flex: 1 }}>
            <Typography>{variant}</Typography>
          </MaterialCard.Container>
          <MaterialCard.Container variant={variant} enabled={false} onPress={() => {}} style={{ flex: 1 }}>
            <Typography>disabled</Typography>
          </MaterialCard.Container>
        </HStack>
      ))}
      <MaterialCard.Container variant="outlined">
        <MaterialCard.Headline>Slot 1</MaterialCard.Headline>
        <MaterialCard.Subhead>Nothing connected</MaterialCard.Subhead>
        <MaterialCard.Text>Choose what is plugged into this slot of the box.</MaterialCard.Text>
        <MaterialCard.Actions>
          <MaterialCard.Action variant="text">Later</MaterialCard.Action>
          <MaterialCard.Action>Choose</MaterialCard.Action>
        </MaterialCard.Actions>
      </MaterialCard.Container>
      <HStack spacing={16}>
        {['devices/bulb', 'devices/dimmer', 'devices/bulb'].map((kind, position) => (
          <VStack key={`${kind}${position}`} flex spacing={4} alignItems="center">
            <MaterialCard.Container
              aria-label="Device"
              fixedElevation={3}
              disableShadow
              enabled={position < 2}
              onPress={() => {}}
              style={{ aspectRatio: 1, alignItems: 'center', justifyContent: 'center', width: '100%' }}
            >
              <CompatIcon kind={kind} size={32} />
            </MaterialCard.Container>
            <Typography aria-hidden variant="labelMedium">
              Device
            </Typography>
          </VStack>
        ))}
      </HStack>
    </VStack>
  );
}

/**
 * One flag drives the whole story. At the start the floor lamp is active and the ceiling, which
 * shows the opposite, is not; pressing either swaps them, and the group card and both cards with a
 * switch follow. The descriptions, such as 80 %, are fixed texts and do not change with it. The
 * kitchen card toggles the flag too, though it is not given the value.
 */
function StateCards() {
  const [isActive, setIsActive] = useState(true);
  // Counts presses on the group card's right icon only, while the card itself toggles the flag.
  // The text thus tells which of the two targets took a press.
  const [opened, setOpened] = useState(0);
  // Works from the latest value rather than the one last drawn, so two calls before a render
  // cancel each other out. The cards with a switch pass setIsActive instead, because they report
  // the value they want.
  const toggle = () => setIsActive((active) => !active);
  return (
    <VStack spacing={16}>
      <HStack>
        <CardDevice
          title="Floor lamp"
          description="80 %"
          active={isActive}
          indicatorColor="#ffb300"
          onPress={toggle}
        />
        <CardDevice
          title="Ceiling"
          description="Off"
          active={!isActive}
          indicatorColor="#4fc3f7"
          onPress={toggle}
        />
      </HStack>
      <CardGroup
        title="Living room"
        active={isActive}
        onPress={toggle}
        detailIcon={<CompatIcon kind="rooms/livingroom" style={{ margin: 12 }} />}
        rightDetailIcon={<CompatIcon kind="ui/arrowRight" />}
        rightOnPress={() => setOpened((times) => times + 1)}
      />
      <Typography>Opened {opened} times</Typography>
      <HStack spacing={16}>
        <CardCompact
          title="Kitchen"
          detailIcon={<CompatIcon kind="ui/home" style={{ margin: 6 }} />}
          onPress={toggle}
        />
      </HStack>
      <CardTestGroup
        title="All lights"
        description="5 devices"
        source={picture}
        value={isActive}
        onValueChange={setIsActive}
      />
      <ControlCard
        title="Reading corner"
        description="2 devices"
        source={picture}
        value={isActive}
        onValueChange={setIsActive}
      />
    </VStack>
  );
}

/**
 * An id has to be unique in the whole catalogue, not just here: it is the key in the list, part of
 * the test id, and what SingleStory searches for.
 */
export const cards: readonly StoryEntry[] = [
  { id: 'material-cards', title: 'Material cards', group: 'Cards', render: () => <MaterialCards /> },
  { id: 'state-cards', title: 'Cards of devices and groups', group: 'Cards', render: () => <StateCards /> },
  {
    id: 'image-cards',
    title: 'Cards with a picture',
    group: 'Cards',
    // Needs no state, so the elements are written in place. The section is collapsible without any
    // handler from here.
    render: () => (
      <VStack spacing={24}>
        <CardDefault
          title="Light by daylight"
          description="Follows the sun through the day"
          source={picture}
          logoSource={picture}
          detailIcon={<CompatIcon kind="ui/arrowRight" />}
          onPress={() => {}}
        />
        <CardSettingsHero
          title="Living room"
          description="4 devices"
          source={picture}
          detailIcon={<CompatIcon kind="ui/home" />}
          onPress={() => {}}
        />
        <CardSection title="More" collapsible>
          <Typography>Cards under a title</Typography>
        </CardSection>
      </VStack>
    ),
  },
  {
    id: 'configuration',
    title: 'Progress of a long operation',
    group: 'Cards',
    // The numbers belong together: 3 of 5 devices is 0.6, which is the 60 % in the title. They are
    // separate fixed values, so change all three at once. The second one has no progress and
    // offers an action instead.
    render: () => (
      <View style={{ gap: 24 }}>
        <Configuration
          title="Updating, 60 %"
          description=""
          progress={0.6}
          hint="3 of 5 devices are updated"
        />
        <Configuration
          title="Update stopped"
          action={{ buttonTitle: 'Continue', onAction: () => {}, message: 'Bring the phone closer.' }}
        />
      </View>
    ),
  },
];
