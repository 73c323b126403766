/** For work that may begin anew before it has ended: only the latest run of it counts. */
export function latestRun() {
  let last = 0;
  /** Gives the test whether no run has begun since. */
  function watch(): () => boolean {
    const seen = last;
    return () => seen === last;
  }
  return {
    watch,
    /** Begins a run, and gives the test whether it is still the latest. */
    begin(): () => boolean {
      last += 1;
      return watch();
    },
  };
}
