/*
 * Checks where the buttons of a switch lie on its picture. One test reduces each button to the
 * outer corners it touches, for various types and layouts, and the other compares exact positions
 * and sizes for one layout. Both go from a device through `switchFace` to `buttonPlaces`, and both
 * depend on the order in which the places are returned.
 */
import { expect, test } from 'vitest';
import { buttonPlaces, type PicturedSwitch, switchFace } from './switchFaces';

const single = 'de.jung.wallswitch.1button.mains';
const double = 'de.jung.wallswitch.2button.mains';

/** The corners of the switch that each button has, which are the ones to round. */
const cornersOf = (device: PicturedSwitch) =>
  buttonPlaces(switchFace(device)).map(({ isFirstColumn, isLastColumn, isFirstRow, isLastRow }) =>
    [
      isFirstRow && isFirstColumn && 'top left',
      isFirstRow && isLastColumn && 'top right',
      isLastRow && isFirstColumn && 'bottom left',
      isLastRow && isLastColumn && 'bottom right',
    ]
      .filter(Boolean)
      .join(', '),
  );

/**
 * The names within a string follow the order in `cornersOf`, top before bottom and left before
 * right. A string in another order would fail although it names the same corners.
 */
const left = 'top left, bottom left';
const right = 'top right, bottom right';
const upper = 'top left, top right';
const lower = 'bottom left, bottom right';
/**
 * The places are expected column by column, so the bottom left button comes before the top right
 * one.
 */
const quarters = ['top left', 'bottom left', 'top right', 'bottom right'];

// A rocker fills its whole column and two buttons split theirs. That is why
// `doubleGangRockerButtons` gives three places: the left one with both left corners, then two with
// one right corner each.
test.each<[PicturedSwitch, string[]]>([
  [{ type: single, layout: 'singleGangRocker' }, [`${upper}, ${lower}`]],
  [{ type: single, layout: 'singleGangButtons' }, [upper, lower]],
  [{ type: double, layout: 'doubleGangRockerRocker' }, [left, right]],
  [{ type: double, layout: 'doubleGangRockerButtons' }, [left, 'top right', 'bottom right']],
  [{ type: double, layout: 'doubleGangButtonsRocker' }, ['top left', 'bottom left', right]],
  [{ type: double, layout: 'doubleGangButtonsButtons' }, quarters],
  [{ type: 'com.orvanta.wallswitch' }, quarters],
  [{ type: 'com.orvanta.wallcontroller' }, [upper, lower]],
  [{ type: 'com.orvanta.wallswitch.us' }, [upper, '', '', lower]],
])('the buttons of %j are at %j', (device, corners) => {
  expect(cornersOf(device)).toEqual(corners);
});

test('buttons share the inset face of the picture without gaps', () => {
  // The rocker begins at 14 and is 101 wide, so the second column begins at 115. There the upper
  // button begins at 12 and is 101 high, so the lower one begins at 113, and together they reach
  // the rocker's height of 202.
  const places = buttonPlaces(switchFace({ type: double, layout: 'doubleGangRockerButtons' }));
  expect(places.map(({ left: x, top, width, height }) => [x, top, width, height])).toEqual([
    [14, 12, 101, 202],
    [115, 12, 101, 101],
    [115, 113, 101, 101],
  ]);
});
