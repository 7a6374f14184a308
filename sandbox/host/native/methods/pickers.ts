/*
 * Lets the user choose from wheels or search in a list, and gives the choice back in the form each
 * call expects. A wheel set brings its own translation: `placesOf` turns the current value into
 * starting places, and `answerOf` turns the chosen places into the answer. Searches leave the
 * finding and the choosing to the suggestion helpers and only shape the chosen entry.
 */
import { readJson, toJson } from '@/core/host/Json'
import type { FeedPickerMethods, PickerMethods, PickerOptions } from '@/core/host/methods/PickerMethods'
import type { HostParts } from '../HostParts'
import { findEntries, findFriends } from '../suggestions'
import { regionWheels, selectorWheels, timeWheels, type Wheels } from '../wheels'

/**
 * Any mode other than time and region, even an unknown one, is treated as a selector.
 */
function wheelsOf(options: PickerOptions) {
  if (options.mode === 'time') return timeWheels(options)
  return options.mode === 'region' ? regionWheels() : selectorWheels(options)
}

export function pickerMethods({ overlays }: HostParts): PickerMethods {
  // Shared by the pickers with fixed titles. It passes no `onCancel`, so leaving the picker calls
  // nothing from here.
  const turn = (
    title: string,
    { wheels, placesOf, answerOf }: Wheels,
    value: string,
    answer: (choice: string) => void,
  ) =>
    overlays.show({
      kind: 'picker',
      title,
      wheels,
      places: placesOf(value),
      onPick: (places, texts) => answer(answerOf(places, texts)),
    })

  return {
    showPickerEX(_react_id, optionsText, answer) {
      // The default is a selector without entries, so the code below has a mode to go by.
      const options = readJson<PickerOptions>(optionsText, { mode: 'selector', data0: [] })
      const { title = '', confirm, clearable, value = '' } = options
      const { wheels, placesOf, answerOf } = wheelsOf(options)
      overlays.show({
        kind: 'picker',
        title,
        headings: options.mode === 'selector' ? options.subtitle : undefined,
        wheels,
        places: placesOf(value),
        confirm,
        onPick: (places, texts) => answer(answerOf(places, texts)),
        onClear: clearable ? () => answer('cmd_clear') : undefined,
        // The page can tell three endings apart: a choice answers its text, clearing answers
        // 'cmd_clear' and leaving answers an empty text.
        onCancel: () => answer(''),
      })
    },
    // The wheels work with text, so the index goes in as String(2), '2', and the chosen place
    // comes back through Number.
    showPicker: (_react_id, labels, index, answer) =>
      turn('请选择', selectorWheels({ data0: labels }), String(index), place => answer(null, Number(place))),
    showYearMonthPicker: (_react_id, value, isEnd, showToNow, answer) =>
      turn(isEnd ? '结束时间' : '开始时间', timeWheels({ format: 'yyyy-MM', showToNow }), value, date =>
        answer(null, date),
      ),
    showLocationPicker: (_react_id, province, city, answer) =>
      turn('所在地', regionWheels(), `${province}-${city}`, place => {
        // Undoes the joining above: '浙江-杭州' gives province '浙江' and city '杭州'. Without a hyphen
        // the city is an empty text.
        const [chosenProvince = '', chosenCity = ''] = place.split('-')
        answer(toJson({ province: chosenProvince, city: chosenCity }))
      }),

    // `kind` chooses both the heading and what is searched. An entry without an id answers with a
    // cid of 0.
    showCompanySug: (_react_id, keyword, kind, _flag, _from, answer) =>
      overlays.show({
        kind: 'finder',
        title: kind === 100 ? '单位' : '公司',
        keyword,
        find: findEntries(kind, ({ text, id }) => answer(null, { title: text, cid: id ?? 0 })),
      }),
    // The school is not used to narrow the search, and the answer holds the title alone.
    showTitleSug: (_react_id, keyword, kind, _schoolId, _schoolName, _flag, _from, answer) =>
      overlays.show({
        kind: 'finder',
        title: kind === 11 ? '院系' : '职位',
        keyword,
        find: findEntries(kind, ({ text }) => answer(null, { title: text })),
      }),
  }
}

export function feedPickerMethods({ overlays, member }: HostParts): FeedPickerMethods {
  // Both selectors share this. A friend with id 7 is answered with ktid 'kt-7' and id '7', as text
  // and not as a number.
  const mention = (answer: (person: string) => void) =>
    overlays.show({
      kind: 'finder',
      title: '好友',
      keyword: '',
      find: findFriends(Number(member.u), ({ id, text }) =>
        answer(toJson({ name: text, ktid: `kt-${id}`, id: String(id), type: 'user' })),
      ),
      onCancel: () => answer(''),
    })

  return {
    showAtSelector: (_react_id, answer) => mention(answer),
    showAtSelectorV2: (_react_id, _isFeed, answer) => mention(answer),
  }
}
