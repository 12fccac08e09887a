import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Logger } from '@/core/logger/Logger';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ThemeContext } from '@/design-system';
import { launchScreen } from '@/platform/launchScreen';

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
    launchScreen.end();
  }

  private readonly retry = () => this.setState({ error: undefined });

  override render() {
    if (!this.state.error) return this.props.children;
    const { t } = useTranslation();
    const { tokens } = this.context;
    const color = tokens['md.sys.color.on-background'];
    return (
      <View testID="errorPage" style={styles.page}>
        <Text role="heading" style={[styles.title, { color }]}>
          {t(tk.common.error_page.title)}
        </Text>
        <Text style={[styles.text, { color }]}>{t(tk.common.error_page.description)}</Text>
        <Pressable
          role="button"
          onPress={this.retry}
          style={[styles.button, { backgroundColor: tokens['md.sys.color.primary'] }]}
        >
          <Text style={[styles.label, { color: tokens['md.sys.color.on-primary'] }]}>
            {t(tk.common.retry)}
          </Text>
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
  label: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
});
