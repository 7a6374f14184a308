/*
 * Edits the title of a position, with suggestions from the server while one is typed. Each change
 * goes into the form and to the suggestions, and choosing one replaces the text and closes the
 * list. Saving, by the button or the keyboard's done key, trims the title and hands it to the page
 * that asked.
 */
import { useEffect, useRef } from 'react'
import type { TextInput } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useFieldPage } from '@/page/recruit/publish/data/fieldPages'
import { type NameSuggestion, useNameSuggestions } from '@/page/recruit/publish/field/nameSuggestions'
import { SuggestedNames } from '@/page/recruit/publish/field/SuggestedNames'
import { TypedField } from '@/page/recruit/publish/field/TypedField'
import { serverPaths } from '@/page/recruit/serverPaths'

/** The title of a position. */
export default function PublishJobName() {
  const { fields, answer } = useFieldPage()
  const input = useRef<TextInput>(null)
  const { values, errors, isChanged, set, submit } = useForm({
    initial: { position: fields.position ?? '' },
    // Spaces alone do not make a title; the reason appears under the field.
    check: ({ position }) => ({ position: position.trim() ? undefined : '请输入职位名称' }),
    save: ({ position }) => ({ position: position.trim() }),
    onSaved: answer,
  })
  const leave = useLeave(isChanged)
  const { sugList, showSug, getSug, hideSug } = useNameSuggestions(serverPaths.titleSuggestions)
  const { position } = values

  useEffect(() => {
    // A keyboard that comes while the page is still moving in holds it up.
    const timer = setTimeout(() => input.current?.focus(), 500)
    // Leaving within the half second cancels the focus that is still to come.
    return () => clearTimeout(timer)
  }, [])

  const handleChangeText = (position: string) => {
    set({ position })
    getSug(position)
  }
  // Sets the form without going through handleChangeText, so the chosen title does not ask for
  // suggestions again.
  const chooseSug = ({ text }: NameSuggestion) => {
    set({ position: text })
    hideSug()
  }
  // An empty title shows no list, even if suggestions for the text before are still there.
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title="职位名称"
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={<RightButton onPress={submit}>保存</RightButton>}
        />
      }
    >
      <TypedField
        ref={input}
        accessibilityLabel="职位名称"
        placeholder="请输入职位名称"
        maxLength={50}
        returnKeyType="done"
        value={position}
        error={errors.position}
        onChangeText={handleChangeText}
        onSubmitEditing={submit}
      />
      {showSug && position ? <SuggestedNames list={sugList} onChoose={chooseSug} /> : null}
    </Page>
  )
}
