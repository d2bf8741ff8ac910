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

/** Offers the environment to the tree. The source is the record or a function that gives it. */
export async function envPlugin(
  source: EnvRecord | (() => EnvRecord | Promise<EnvRecord>),
): Promise<PluginRecord> {
  const value = typeof source === 'function' ? await source() : source;
  return plugin(EnvContext.Provider, { value });
}

/** The environment record: hosts, article ids. Empty outside the app's tree. */
export const useEnv = () => useContext(EnvContext);

/** Fetches the remote settings. Without them every reader falls back, so a failure is no news to the user. */
export async function appConfigPlugin(): Promise<PluginRecord> {
  const value = await getAppConfig().catch(() => ({}));
  return plugin(AppConfigContext.Provider, { value: value ?? {} });
}

/** The remote settings of the app. Empty when they could not be fetched. */
export const useAppConfig = () => useContext(AppConfigContext);

/**
 * Holds what floats above all screens: toasts, dialogs, sheets. It ends where the phone's keyboard begins, which
 * else covers what is typed into: Android no longer makes room for it.
 */
export function PortalPlugin({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    // The room that pages keep free for the gesture bar lies behind the keyboard.
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.window}>
      <View style={styles.window}>
        <Portal.Host>{children}</Portal.Host>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
