export function onLeavingForeground(callback: () => void) {
  const hidden = () => document.visibilityState === 'hidden' && callback();
  document.addEventListener('visibilitychange', hidden);
  window.addEventListener('pagehide', callback);
  return () => {
    document.removeEventListener('visibilitychange', hidden);
    window.removeEventListener('pagehide', callback);
  };
}
