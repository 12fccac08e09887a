import { action, makeObservable, observableRef } from 'mobx';
import { type DayOfWeek, getSortedDaysOfWeek } from '@/mesh/schedules/daysOfWeek';

type DayFlags = ReadonlyMap<DayOfWeek, boolean>;

/** The days on which something repeats, as a week to tick. */
export class RepeatSelectionViewModel {
  /** What is stored. */
  readonly daysOfWeekFlags: DayFlags;
  /** What the user sees. */
  daysOfWeekEdit: DayFlags;

  constructor(
    repeat: readonly DayOfWeek[],
    private readonly onValueChange: (days: DayOfWeek[]) => void,
    firstDay: DayOfWeek = 'monday',
  ) {
    this.daysOfWeekFlags = new Map(getSortedDaysOfWeek(firstDay).map((day) => [day, repeat.includes(day)]));
    this.daysOfWeekEdit = this.daysOfWeekFlags;
    makeObservable(this, { daysOfWeekEdit: observableRef, toggleDay: action, resetEdit: action });
  }

  get hasDays(): boolean {
    return [...this.daysOfWeekFlags.values()].some(Boolean);
  }

  toggleDay(day: DayOfWeek): void {
    this.daysOfWeekEdit = new Map(this.daysOfWeekEdit).set(day, !this.daysOfWeekEdit.get(day));
  }

  resetEdit(): void {
    this.daysOfWeekEdit = this.daysOfWeekFlags;
  }

  /** The days are told in the order of the week. */
  commitEdit(): void {
    this.onValueChange([...this.daysOfWeekEdit].flatMap(([day, isChosen]) => (isChosen ? [day] : [])));
  }

  clearFlags(): void {
    this.onValueChange([]);
  }
}
