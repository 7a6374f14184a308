/*
 * Draws the condition of a subscription as a controlled form: what is chosen comes in through
 * values, and edits go out through set as partial changes. The only React state kept here is
 * whether the company popup is open. Cities and companies are chosen in a dialog and a popup
 * mounted on this form. The pages for positions and industries are opened by route, and their
 * answers come back through useChosenWishes, apart from the call that opened them.
 */
import { omit, without, xor } from 'es-toolkit'
import { useRef, useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'
import { Removable } from '@/components/touch/Removable'
import type { FormChanges } from '@/core/form/Form'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { moreOptionsQueryParamsMap } from '@/page/job/filter/moreOptions'
import { placeKey } from '@/page/job/HuntingPreference'
import { LocalSelectDialog, type LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import { addPlace, placeText } from '@/page/job/preference/places'
import { useChosenWishes } from '@/page/job/preference/useChosenWishes'
import { ConditionTag } from '@/page/job/subscription/ConditionTag'
import { fetchCompanies } from '@/page/job/subscription/fetchCompanies'
import { SalarySection } from '@/page/job/subscription/SalarySection'
import { SubscriptionFormSection } from '@/page/job/subscription/SubscriptionFormSection'
import { industriesOf, type SubscriptionForm } from '@/page/job/subscription/subscriptionCondition'
import { ACTIVE_OPTIONS, PUBLISHER_OPTIONS } from '@/page/job/subscription/subscriptionConstants'

interface Props {
  values: SubscriptionForm
  /** It takes no change. */
  isSending: boolean
  /**
   * Takes a partial change, or a function that gets the form and returns one. An empty object
   * changes nothing.
   */
  set: (changes: FormChanges<SubscriptionForm>) => void
}

const { Scroll, Card, Tags, Room } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1 }),
  Card: view({ margin: 12, marginBottom: 0, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Room: view({ height: 12 }),
}))

const namesOf = (options: readonly { name: string }[]) => options.map(({ name }) => name)

/**
 * The label for no restriction on publisher and activity. The form holds undefined instead of it,
 * and conditionOf falls back to this same text when it looks up the code to send.
 */
const all = '全部'
/**
 * The degree that excludes the others. Unlike the label above, it is kept in the form as a chosen
 * value.
 */
const open = '不限'

/** Which jobs a member wants to hear of. Positions and industries are chosen on pages of their own. */
export function SubscriptionConditionForm({ values, isSending, set }: Props) {
  const page = usePageContext()
  // The dialog is opened through its handle, not by a prop. Each call of show brings its own
  // onHide, which adds the place to the cities of the render that made the call.
  const cityDialog = useRef<LocalSelectDialogHandle>(null)
  // The popup's choice reaches the form only on submit, so a cancel leaves companies as they were.
  const [isChoosingCompanies, chooseCompanies] = useState(false)
  const { positions, industries, cities, companies } = values

  useChosenWishes({
    onPosition([first = '', second = '', third = ''], lv3_name) {
      // positions and searchMap come from the argument here and hide the positions of the render,
      // so the test for a duplicate looks at the form that is being changed.
      set(({ positions, searchMap }) => {
        // An answer without a third level, or with a name that is already chosen, is dropped. The
        // name alone decides, because it is also the key of the tag and of searchMap.
        if (!third || positions.some(({ 2: name }) => name === third)) return {}
        // Keeps the class of a position found under another name. With third "增长产品" and lv3_name
        // "产品经理", searchMap gains 增长产品 → 产品经理, and conditionOf sends 产品经理 as the third level while
        // the name stays 增长产品. Where both are equal no entry is needed, since conditionOf falls
        // back to the name.
        const found = lv3_name && lv3_name !== third ? { searchMap: { ...searchMap, [third]: lv3_name } } : undefined
        return { positions: [...positions, { 0: first, 1: second, 2: third }], ...found }
      })
    },
    // The answer replaces the whole choice and is not added to it, which is why chooseIndustries
    // hands the present codes to the picker.
    onIndustries: list => set({ industries: industriesOf(list) }),
  })

  const choosePosition = () =>
    openSchemaThrottle(page, screenRoute('PositionTypeChooser', { scene: 'SetHuntting', showSearch: 1 }))
  const chooseIndustries = () => {
    // The parent's code goes first, as in conditionOf, so the picker is told the same codes that
    // would be saved. Entries without a code are left out.
    const codes = industries.sourceData.map(({ parent_code, code }) => parent_code || code).filter(Boolean)
    openSchemaThrottle(page, screenRoute('PublishJobIndustry', { industry: codes.join(',') }))
  }
  // A tag shows the parent's name where there is one, so one tag may stand for several entries of
  // sourceData. All entries with that shown name go together, and the shown names are then worked
  // out anew.
  const removeIndustry = (name: string) =>
    set({
      industries: industriesOf(industries.sourceData.filter(chosen => (chosen.parent_name || chosen.name) !== name)),
    })
  // Keeps "不限" apart from the real degrees. From 硕士 and 博士, a tap on 不限 gives [硕士, 博士, 不限], and
  // slice(-1) leaves 不限 alone; a second tap leaves nothing. From 不限, a tap on 硕士 first takes 不限
  // away and then adds 硕士.
  const chooseDegree = (name: string) =>
    set({
      degree: name === open ? xor(values.degree, [open]).slice(-1) : xor(without(values.degree, open), [name]),
    })

  return (
    <Removable items={[...positions, ...cities, ...industries.data, ...companies]}>
      <Scroll keyboardShouldPersistTaps="handled" pointerEvents={isSending ? 'none' : 'auto'}>
        <Card>
          <SubscriptionFormSection title="职位方向" extraHandler={choosePosition}>
            <Tags>
              {positions.map(position => (
                <ConditionTag
                  key={position[2]}
                  str={position[2]}
                  closeHandle={() =>
                    set({ positions: without(positions, position), searchMap: omit(values.searchMap, [position[2]]) })
                  }
                />
              ))}
            </Tags>
          </SubscriptionFormSection>
          <SubscriptionFormSection
            title="工作城市"
            extraHandler={() => cityDialog.current?.show({ onHide: place => set({ cities: addPlace(cities, place) }) })}
          >
            <Tags>
              {cities.map(place => (
                <ConditionTag
                  key={placeKey(place)}
                  str={placeText(place)}
                  closeHandle={() => set({ cities: without(cities, place) })}
                />
              ))}
            </Tags>
          </SubscriptionFormSection>
        </Card>
        <Card>
          <SalarySection chosen={values.salary} onChange={salary => set({ salary })} />
          <SubscriptionFormSection title="工作经验">
            <ChoiceChips
              size="s"
              options={Object.keys(moreOptionsQueryParamsMap.work_time)}
              chosen={values.work_time}
              onToggle={name => set({ work_time: xor(values.work_time, [name]) })}
            />
          </SubscriptionFormSection>
          <SubscriptionFormSection title="学历要求">
            <ChoiceChips
              size="s"
              options={Object.keys(moreOptionsQueryParamsMap.degree)}
              chosen={values.degree}
              onToggle={chooseDegree}
            />
          </SubscriptionFormSection>
        </Card>
        <Card>
          <SubscriptionFormSection title="行业" extraHandler={chooseIndustries}>
            <Tags>
              {industries.data.map(name => (
                <ConditionTag key={name} str={name} closeHandle={() => removeIndustry(name)} />
              ))}
            </Tags>
          </SubscriptionFormSection>
          <SubscriptionFormSection title="公司" extraHandler={() => chooseCompanies(true)}>
            <Tags>
              {companies.map(company => (
                <ConditionTag
                  key={company.value}
                  str={company.label}
                  closeHandle={() => set({ companies: without(companies, company) })}
                />
              ))}
            </Tags>
          </SubscriptionFormSection>
          <SubscriptionFormSection title="发布者">
            <ChoiceChips
              size="s"
              isSingle
              options={namesOf(PUBLISHER_OPTIONS)}
              chosen={[values.publisher ?? all]}
              onToggle={name => set({ publisher: name === all ? undefined : name })}
            />
          </SubscriptionFormSection>
          <SubscriptionFormSection title="招聘方活跃度">
            <ChoiceChips
              size="s"
              isSingle
              options={namesOf(ACTIVE_OPTIONS)}
              chosen={[values.active ?? all]}
              onToggle={name => set({ active: name === all ? undefined : name })}
            />
          </SubscriptionFormSection>
        </Card>
        <Room />
        <LocalSelectDialog ref={cityDialog} />
        <SearchSelectPopup
          visible={isChoosingCompanies}
          title="选择公司"
          searchPlaceholder="搜索公司"
          fetcher={fetchCompanies}
          value={companies}
          onCancel={() => chooseCompanies(false)}
          onSubmit={chosen => {
            chooseCompanies(false)
            // The popup hands over the full list, so it replaces companies. Only value and label
            // are kept, and value is made a string because conditionOf writes it into text; a set
            // such as "11016,2938,776" stays one choice with one tag.
            set({ companies: chosen.map(({ value, label }) => ({ value: String(value), label })) })
          }}
        />
      </Scroll>
    </Removable>
  )
}
