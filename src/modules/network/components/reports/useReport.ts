import { useState } from 'react';

import { isSessionLost, unexplained } from '../../../../api/RequestError';
import { useRefilledList } from '../../../../components/useRefilledList';
import { useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import type { ReportRow, reports, Search } from '../../requests/reports';

interface Answer {
  rows?: ReportRow[];
  failure?: string;
}

/** Asks for a report, and gives what a `SheetList` takes of the last answer. A failure stands in the rows' place. */
export function useReport(request: keyof typeof reports, emptyText?: string) {
  const handleError = useErrorHandler();
  const [answer, setAnswer] = useState<Answer>();
  const asking = useRequest(useActions()[request], {
    onReply: (rows) => setAnswer({ rows }),
    onFailure(error) {
      if (isSessionLost(error)) handleError(error);
      else setAnswer({ failure: error.message ?? unexplained });
    },
  });
  const rows = useRefilledList(answer?.rows);
  return {
    ask: (search?: Search) => asking.ask(search),
    forget() {
      asking.cancel();
      setAnswer(undefined);
    },
    isBusy: asking.isBusy,
    /** how many records the last answer has */
    count: answer?.rows?.length,
    list: {
      data: rows,
      isLoading: asking.isBusy || (answer !== undefined && !rows),
      emptyText: answer?.failure ?? emptyText,
      // Nothing is missing before something was asked for.
      ...(!answer && { ListEmptyComponent: null }),
    },
  };
}
