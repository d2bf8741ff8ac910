import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { onAppReturn } from './app-return';
import type { BarcodeType, CodeRead } from './scan-picture';
import { openSettings } from './system';

/** Whether the app may use the camera. The user is asked at once, over the page that says what for. */
export function useCameraAccess() {
  const [permission, ask, look] = useCameraPermissions();
  useEffect(() => void ask(), [ask]);
  // The camera may have been allowed in the phone's settings.
  useEffect(() => onAppReturn(look), [look]);
  return {
    isAllowed: permission?.granted,
    /** After a second refusal the phone asks no more, and only its settings help. */
    ask: () => (permission?.canAskAgain ? ask() : openSettings()),
  };
}

interface CodeCameraProps {
  types: BarcodeType[];
  /** Steady light. */
  torch: boolean;
  /** Called again and again while a code is in sight. */
  onRead?: (code: CodeRead) => void;
}

/** The picture of the phone's camera, which looks for codes. Two fingers bring them nearer. */
export function CodeCamera({ types, torch, onRead }: CodeCameraProps) {
  const [zoom, setZoom] = useState(0);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) => setZoom(old => Math.min(1, Math.max(0, old + (scaleChange - 1) / 2))));
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <GestureDetector gesture={pinch}>
        <CameraView
          barcodeScannerSettings={{ barcodeTypes: types }}
          enableTorch={torch}
          zoom={zoom}
          onBarcodeScanned={onRead}
          style={StyleSheet.absoluteFill}
        />
      </GestureDetector>
    </GestureHandlerRootView>
  );
}
