/** The events of one finger, as views get them. Distances are points from where it went down. */
export function touchEvents(place?: { locationX: number; locationY: number }) {
  let time = 1000;
  const last = { x: 0, y: 0 };

  const event = (x: number, y: number, fingers: number) => {
    const before = time;
    time += 16;
    const touch = {
      touchActive: true,
      startPageX: 0,
      startPageY: 0,
      startTimeStamp: 1000,
      previousPageX: last.x,
      previousPageY: last.y,
      previousTimeStamp: before,
      currentPageX: x,
      currentPageY: y,
      currentTimeStamp: time,
    };
    Object.assign(last, { x, y });
    const touches = Array.from({ length: fingers }, () => touch);
    return {
      nativeEvent: { touches, timestamp: time, ...place },
      touchHistory: {
        touchBank: touches,
        numberActiveTouches: fingers,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: time,
      },
    };
  };

  return { event, last };
}
