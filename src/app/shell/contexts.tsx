import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EnvRecord } from '@/app/env/environments';
import { Portal } from '@/kit/portal/portal';
import { usePersistFn } from '@/platform/use-persist-fn';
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

type Navigator = Pick<NavigationContainerRef<ParamListBase>, 'addListener'>;

interface AppConfigProviderProps {
  /** Undefined if the settings couldn't be fetched at start. */
  first?: AppConfig;
  navigator?: Navigator;
  children?: ReactNode;
}

/** Provides the remote settings. If they are missing, it fetches them when a screen opens or the user retries. */
function AppConfigProvider({ first, navigator, children }: AppConfigProviderProps) {
  const [config, setConfig] = useState(first);
  const isFetching = useRef(false);
  const fetchMissing = usePersistFn(async () => {
    if (config || isFetching.current) return;
    isFetching.current = true;
    setConfig(await fetchAppConfig());
    isFetching.current = false;
  });
  useScreenRefetch(fetchMissing);
  useEffect(() => navigator?.addListener('state', fetchMissing), [navigator]);
  return <AppConfigContext.Provider value={config ?? NO_SETTINGS}>{children}</AppConfigContext.Provider>;
}

/** Fetches the remote settings. */
export const appConfigPlugin = async (): Promise<PluginRecord> =>
  plugin(
    AppConfigProvider,
    { first: await fetchAppConfig() },
    { useNavigator: (navigator: Navigator) => ({ navigator }) },
  );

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
