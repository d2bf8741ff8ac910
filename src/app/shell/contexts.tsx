import { createContext, type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EnvRecord } from '@/app/env/environments';
import { Portal } from '@/kit/portal/portal';
import { getAppConfig } from '@/services/app';
import type { AppConfig } from '@/services/types/app';
import { type PluginRecord, plugin } from './wendle';

const EnvContext = createContext<Partial<EnvRecord>>({});
const AppConfigContext = createContext<AppConfig>({});

/** Provides the environment to the app. */
export async function envPlugin(
  source: EnvRecord | (() => EnvRecord | Promise<EnvRecord>),
): Promise<PluginRecord> {
  const value = typeof source === 'function' ? await source() : source;
  return plugin(EnvContext.Provider, { value });
}

/** Returns the environment's hosts and article ids. */
export const useEnv = () => useContext(EnvContext);

/** Fetches the remote settings. Failures are ignored, since every setting has a fallback. */
export async function appConfigPlugin(): Promise<PluginRecord> {
  const value = await getAppConfig().catch(() => ({}));
  return plugin(AppConfigContext.Provider, { value: value ?? {} });
}

/** Returns the remote settings, or an empty record if they couldn't be fetched. */
export const useAppConfig = () => useContext(AppConfigContext);

/**
 * Hosts toasts, dialogs and sheets above all screens. It shrinks when the keyboard opens, which would otherwise cover
 * inputs: Android no longer resizes the window.
 */
export function PortalPlugin({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    // The keyboard already covers the bottom inset of the pages.
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.window}>
      <View style={styles.window}>
        <Portal.Host>{children}</Portal.Host>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
