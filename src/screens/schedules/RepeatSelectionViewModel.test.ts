/*
 * Checks that edits stay private until commitEdit, and that the days come out in week order.
 */
import { expect, test, vi } from 'vitest';
import { RepeatSelectionViewModel } from './RepeatSelectionViewModel';

test('days are told in the order of the phone’s week, and only once they are committed', () => {
  const tell = vi.fn();
  const week = new RepeatSelectionViewModel(['friday'], tell, 'sunday');
  expect([...week.daysOfWeekEdit.keys()][0]).toBe('sunday');
  week.toggleDay('monday');
  // Drops Monday again, so the later commit holds just Sunday and the initial Friday.
  week.resetEdit();
  week.toggleDay('sunday');
  expect(tell).not.toHaveBeenCalled();
  week.commitEdit();
  expect(tell).toHaveBeenLastCalledWith(['sunday', 'friday']);
  week.clearFlags();
  expect(tell).toHaveBeenLastCalledWith([]);
});
