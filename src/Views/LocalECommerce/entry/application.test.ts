/*
 * Checks what the entry forms send. Corrections are tested by turning a server record into a form,
 * applying the user's changes and comparing the fields that go out, exactly and not just in part.
 * One more test covers a first application made from the empty form.
 */
import { applicationOf, correctionOf, EMPTY, toForm, type Form, type ShopRecord } from './application'

/**
 * Fields that `toForm` leaves undefined are dropped. In the spread below they would otherwise
 * overwrite the defaults of `EMPTY`, and the case about the usual hours would lose its times.
 */
const given = (record: ShopRecord) =>
  Object.fromEntries(Object.entries(toForm(record)).filter(([, value]) => value !== undefined))
/** What goes out of a form that holds a record, after these changes. */
const corrected = (record: ShopRecord, changes: Partial<Form> = {}) =>
  correctionOf({ ...EMPTY, ...given(record), ...changes })

/**
 * The default hours of `EMPTY` in the form the server gets: start and end in one text, joined by a
 * comma.
 */
const mornings = { am_business_time: '08:00,12:00', pm_business_time: '13:00,16:00' }
/**
 * The kind is a text here, as a server may send it, and the unused spans are empty texts rather
 * than missing.
 */
const allDay = { business_time_type: '2', am_business_time: '', pm_business_time: '', day_business_time: '00:00,24:00' }

// Each row holds a name, the record, the user's changes and the fields expected to go out. In the
// last one the record has only kind 2; changing it to 1 sends the default morning and afternoon
// although the record never named them, and no `day_business_time`, since that span is no longer
// in use.
test.each<[string, ShopRecord, Partial<Form>, object]>([
  ['what the record names, also where it is empty', { desc: '', lat: '30.2' }, {}, { desc: '', lat: '30.2' }],
  ['a text that was deleted', { desc: '自家的橘子' }, { desc: '' }, { desc: '' }],
  ['what the record lacks, once it is filled in', { name: '橘园' }, { lng: '112.9' }, { name: '橘园', lng: '112.9' }],
  ['a video that was taken out', { video: '/1.mp4', video_pic: '/1.png' }, { video: [] }, { video: '', video_pic: '' }],
  ['a single day, which comes as a number', { business_date: 3 }, {}, { business_date: '3' }],
  ['only the hours on show', allDay, {}, { business_time_type: '2', day_business_time: '00:00,24:00' }],
  [
    'the usual hours, once a shop keeps them',
    { business_time_type: 2 },
    { business_time_type: 1 },
    { business_time_type: 1, ...mornings },
  ],
])('a correction sends %s', (_, record, changes, sent) => expect(corrected(record, changes)).toEqual(sent))

test('an application names every field, with the position empty until a place is chosen', () => {
  const { lat, lng, entry_type, am_business_time, business_date } = applicationOf(EMPTY) as Record<string, unknown>
  // Lists turn into texts joined by commas: the seven default days go out as '1,2,3,4,5,6,7',
  // while the kind stays a number.
  expect([lat, lng, entry_type, am_business_time, business_date]).toEqual(['', '', 1, '08:00,12:00', '1,2,3,4,5,6,7'])
})
