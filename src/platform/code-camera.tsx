import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { onAppReturn } from './app-return';
import { askWithPurpose } from './events';
import type { BarcodeType, CodeRead } from './scan-picture';
import { openSettings } from './system';

/** Requests the camera permission on mount and returns its state. */
export function useCameraAccess() {
  const [permission, request, refresh] = useCameraPermissions();
  const wasAsked = useRef(false);
  useEffect(() => {
    if (!permission || wasAsked.current) return;
    wasAsked.current = true;
    if (!permission.granted && permission.canAskAgain) askWithPurpose('camera', request);
  }, [permission, request]);
  // The user may have granted the permission in the phone's settings.
  useEffect(() => onAppReturn(refresh), [refresh]);
  return {
    isAllowed: permission?.granted,
    /** Opens the settings if the phone no longer shows its permission dialog. */
    async ask() {
      const { granted, canAskAgain } = await askWithPurpose('camera', request);
      // After Back closed the dialog, `canAskAgain` is false too, but the phone shows the dialog again.
      if (!granted && !canAskAgain && !permission?.canAskAgain) openSettings();
    },
  };
}

interface CodeCameraProps {
  types: BarcodeType[];
  torch: boolean;
  /** Called repeatedly while a code is visible. */
  onRead?: (code: CodeRead) => void;
}

/** The camera preview, which scans codes. Supports pinch to zoom. */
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
