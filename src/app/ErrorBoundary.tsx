import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Logger } from '@/core/logger/Logger';
import { ThemeContext } from '@/design-system';

const logger = new Logger('app');

interface Props {
  children: ReactNode;
}

/**
 * Shows a page instead of a white screen when a view fails to draw. It is made of the plainest views:
 * anything else may be what failed.
 */
export class ErrorBoundary extends Component<Props, { error?: unknown }> {
  static override contextType = ThemeContext;
  declare context: React.ContextType<typeof ThemeContext>;
  override state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidCatch(error: unknown) {
    logger.error('a view failed to draw', error);
  }

  private readonly retry = () => this.setState({ error: undefined });

  override render() {
    if (!this.state.error) return this.props.children;
    const { tokens } = this.context;
    const color = tokens['md.sys.color.on-background'];
    return (
      <View testID="errorPage" style={styles.page}>
        <Text role="heading" style={[styles.title, { color }]}>
          Something went wrong
        </Text>
        <Text style={[styles.text, { color }]}>
          This page can't be shown. Your network and your devices are safe.
        </Text>
        <Pressable
          role="button"
          onPress={this.retry}
          style={[styles.button, { backgroundColor: tokens['md.sys.color.primary'] }]}
        >
          <Text style={[styles.label, { color: tokens['md.sys.color.on-primary'] }]}>Try again</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 32, gap: 16 },
  title: { fontSize: 24, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { marginTop: 8, paddingHorizontal: 24, paddingVertical: 12, borderRadius: 24 },
  label: { fontSize: 16, fontWeight: '600' },
});
