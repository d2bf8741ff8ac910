import { useEffect, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';
import { exposure } from '@/platform/exposure';
import type { UmArguments } from './events';
import { trackEvent } from './track';

export interface ExposeParams extends UmArguments {
  Um_Event_Id?: 'Um_Event_PageExposure' | 'Um_Event_ItemView';
}

const registered = new Map<string, ExposeParams>();

/** Tracks each registered view once, when its top edge first becomes visible. */
export const ExposeManage = {
  add({ nativeID, ...params }: ExposeParams & { nativeID: string }, view: View) {
    if (registered.has(nativeID)) {
      console.error(`NativeID ${nativeID} 重复`);
      return;
    }
    registered.set(nativeID, params);
    exposure.watch(nativeID, view);
  },
  remove(nativeID: string) {
    registered.delete(nativeID);
    exposure.unwatch(nativeID);
  },
};

exposure.onShow(({ nativeID, rect, time }) => {
  if (rect.y <= 0 || rect.y >= Dimensions.get('window').height) return;
  const { Um_Event_Id, ...args } = registered.get(nativeID) ?? {};
  if (Um_Event_Id) {
    trackEvent({ eventId: Um_Event_Id, args: { ...args, Um_Key_EventTimestamp: String(time) } });
  }
  ExposeManage.remove(nativeID);
});

interface ExposeViewProps extends ViewProps {
  /** Whether to track the view. Requires a unique `nativeID` and `exposeParams.Um_Event_Id`. */
  isExpose?: boolean;
  exposeParams?: ExposeParams;
}

/** A view that is tracked when it becomes visible, and again only if its parameters change. */
export function ExposeView({ nativeID, isExpose = false, exposeParams = {}, ...props }: ExposeViewProps) {
  const ref = useRef<View>(null);
  const params = JSON.stringify(exposeParams);

  useEffect(() => {
    if (!nativeID || !isExpose || !ref.current) return;
    ExposeManage.add({ ...JSON.parse(params), nativeID }, ref.current);
    return () => ExposeManage.remove(nativeID);
  }, [nativeID, isExpose, params]);

  if (isExpose && !exposeParams.Um_Event_Id) {
    console.error('缺少事件名称');
    return null;
  }
  return <View {...props} ref={ref} nativeID={nativeID} />;
}
