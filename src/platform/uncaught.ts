/** Tells of what nothing else has caught. The system then does what it always does. */
export function onUncaught(hear: (fault: unknown) => void) {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((fault, isFatal) => {
    hear(fault);
    handle(fault, isFatal);
  });
  // Outside development nobody else listens for promises.
  Object(HermesInternal).enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id: number, fault: unknown) => hear(fault),
  });
}
