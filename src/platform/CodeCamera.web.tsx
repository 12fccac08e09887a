import { useEffect, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { CodeCameraProps } from './CodeCamera';

export type { CodeCameraProps } from './CodeCamera';

const { camera } = simulatedPhone;

/** A browser has no code to hold before a camera, so people type what is written in it. */
export function CodeCamera({ style, isActive, onCodes, onUnavailable }: CodeCameraProps) {
  const [text, setText] = useState('');
  useEffect(
    () => (isActive ? camera.onCode((code) => onCodes([{ text: code }])) : undefined),
    [isActive, onCodes],
  );
  useEffect(() => {
    if (isActive && !camera.isPresent) onUnavailable?.();
  }, [isActive, onUnavailable]);

  if (!isActive || !camera.isPresent) return <View style={style} />;
  return (
    <View style={[styles.picture, style]} testID="simulatedCamera">
      <Text style={styles.label}>Simulated camera</Text>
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
  code: { width: '100%', padding: 8, borderRadius: 8, color: '#fff', backgroundColor: '#444' },
});
