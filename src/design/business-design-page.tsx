import { memo, useEffect, useState } from 'react';
import { NoPage } from '@/app/shell/no-page';
import { RecordView } from '@/app/shell/record-view';
import { flag, text, usePageUrl, useRouteParams } from '@/app/shell/route-params';
import { useFocus } from '@/platform/navigation';
import { INITIAL_BUSINESS_TYPE } from '@/utils/constants/business-types';
import { usePersistFn } from '@/utils/hooks/use-persist-fn';
import { useRecord } from '@/utils/hooks/use-record';
import type { DesignPageProps } from './design-component';
import type { DesignedPartProps } from './designed-part';
import { type DesignPlace, useDesign } from './plugin';
import { useGotoPage } from './use-goto-page';

interface BusinessDesignPageProps extends DesignPageProps, DesignAddress {
  /** A few blocks on a screen of the app, which shows without them, too. */
  isBlock?: boolean;
}

interface DesignAddress {
  path: string;
  /** With its "?". */
  search?: string;
  /** The editor's draft. */
  preview?: boolean;
}

/** Where a designed page lies: `refreshPageData(useDesignPlace({ path: '/index' }))` loads it anew. */
export function useDesignPlace({ path, search, preview }: DesignAddress): DesignPlace {
  const { businessType, _pre_ } = useRouteParams({ businessType: text, _pre_: flag });
  const [, named] = /^\/(bbc|o2o)/.exec(path) ?? [];
  return {
    scope: named ?? businessType ?? INITIAL_BUSINESS_TYPE,
    path,
    search,
    preview: preview ?? _pre_,
  };
}

interface BlocksCode {
  DesignedPart?: (props: DesignedPartProps) => React.ReactNode;
  failed?: boolean;
}

/** The code of the blocks loads beside their data. */
function useBlocksCode() {
  const [code, setCode] = useState<BlocksCode>({});
  const load = usePersistFn(() => {
    setCode(old => (old.failed ? {} : old));
    import('./designed-part').then(setCode, () => setCode({ failed: true }));
  });
  useEffect(load, [load]);
  return { ...code, load };
}

/** A page, or a part of one, that the back end designs. It doesn't scroll: put it into a `PageScroll`. */
export const BusinessDesignPage = memo(function BusinessDesignPage({
  path,
  search,
  preview,
  isBlock = false,
  ...shared
}: BusinessDesignPageProps) {
  const { usePageData, refreshPageData } = useDesign();
  const { url } = usePageUrl();
  const gotoPage = useGotoPage();
  const { DesignedPart, failed: lacksCode = false, load } = useBlocksCode();
  const place = useDesignPlace({ path, search, preview });
  const kept = usePageData(place);
  const asked = useRecord(refreshPageData, kept === undefined ? place : undefined);
  const failed = asked.failed || lacksCode;
  const refresh = () => {
    if (lacksCode) load();
    if (asked.failed) asked.refresh();
  };
  useFocus(() => {
    if (failed) refresh();
  });

  const page = kept ?? asked.answer;
  if (isBlock && !(page && DesignedPart)) return null;
  const loading = asked.loading || (!!page && !DesignedPart && !lacksCode);
  return (
    <RecordView record={{ answer: DesignedPart && page, loading, failed, refresh }} empty={<NoPage />}>
      {({ designData, serviceData }) =>
        designData.map(part =>
          DesignedPart ? (
            <DesignedPart
              key={part.key}
              part={part}
              serviceData={serviceData}
              shared={{ currentUrl: url, ...shared, gotoPage }}
            />
          ) : null,
        )
      }
    </RecordView>
  );
});
