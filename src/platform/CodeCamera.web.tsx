import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { CodeCameraProps } from './CodeCamera';
import { os } from './os';

export type { CameraObstacle, CodeCameraProps } from './CodeCamera';

const { camera, permissions } = simulatedPhone;

/** iPhones ask when the camera is first used. On Android the page has asked before. */
const mayBeUsed = () => os.name !== 'ios' || permissions.isGranted('CAMERA');

/** The home stands beside the phone, which is then a page within it. */
const hasHome = window.parent !== window;
const WHERE_CODES_ARE =
  'The home beside the phone has codes: on EnOcean switches, and under “Cloud” that of a prepared network.';
const WHERE_HOME_IS = 'Make the window wider: then there is a home beside the phone, with codes.';

/** A browser has no code to hold before a camera, so people type what is written in it. */
export function CodeCamera({ style, isActive, onCodes, onUnavailable }: CodeCameraProps) {
  const [text, setText] = useState('');
  const [isAllowed, setAllowed] = useState(mayBeUsed);
  const isOn = isActive && camera.isPresent && isAllowed;
  useEffect(() => (isOn ? camera.onCode((code) => onCodes([{ text: code }])) : undefined), [isOn, onCodes]);
  const open = useEffectEvent(async () => {
    if (!camera.isPresent) onUnavailable?.('busy');
    else if (isAllowed) return;
    else if ((await permissions.request('CAMERA')) === 'granted') setAllowed(true);
    else onUnavailable?.('refused');
  });
  useEffect(() => {
    if (isActive) open();
  }, [isActive]);

  if (!isOn) return <View style={style} />;
  return (
    <View style={[styles.picture, style]} testID="simulatedCamera">
      <Text style={styles.label}>Simulated camera</Text>
      <Text style={styles.hint}>{hasHome ? WHERE_CODES_ARE : WHERE_HOME_IS}</Text>
      <TextInput
        style={styles.code}
        placeholder="Text of the code, then Enter"
        placeholderTextColor="#999"
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => camera.show(text)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16, backgroundColor: '#222' },
  label: { color: '#ccc' },
  hint: { color: '#ccc', fontSize: 13, textAlign: 'center' },
  code: { width: '100%', padding: 8, borderRadius: 8, color: '#fff', backgroundColor: '#444' },
});
