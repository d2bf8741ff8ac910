import { createContext, type ReactNode, useContext, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EnvRecord } from '@/app/env/environments';
import { Portal } from '@/kit/portal/portal';
import { getAppConfig } from '@/services/app';
import type { AppConfig } from '@/services/types/app';
import { useScreenRefetch } from '@/utils/hooks/use-refetch';
import { type PluginRecord, plugin } from './wendle';

const EnvContext = createContext<Partial<EnvRecord>>({});
const NO_SETTINGS: AppConfig = {};
const AppConfigContext = createContext(NO_SETTINGS);

/** Provides the environment to the app. */
export async function envPlugin(
  source: EnvRecord | (() => EnvRecord | Promise<EnvRecord>),
): Promise<PluginRecord> {
  const value = typeof source === 'function' ? await source() : source;
  return plugin(EnvContext.Provider, { value });
}

/** Returns the environment's hosts and article ids. */
export const useEnv = () => useContext(EnvContext);

/** Returns undefined after a failure. It isn't shown, since every setting has a fallback. */
const fetchAppConfig = async () => (await getAppConfig().catch(() => undefined)) ?? undefined;

/** Provides the remote settings. If they couldn't be fetched at start, a retry on any screen fetches them, too. */
function AppConfigProvider({ first, children }: { first?: AppConfig; children?: ReactNode }) {
  const [config, setConfig] = useState(first);
  useScreenRefetch(() => {
    if (!config) fetchAppConfig().then(setConfig);
  });
  return <AppConfigContext.Provider value={config ?? NO_SETTINGS}>{children}</AppConfigContext.Provider>;
}

/** Fetches the remote settings. */
export const appConfigPlugin = async (): Promise<PluginRecord> =>
  plugin(AppConfigProvider, { first: await fetchAppConfig() });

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
