import { useEffect, useRef } from 'react';

/** Returns a function that checks whether the component is still mounted, for example when a response arrives. */
export function useMountCheck() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
