import { isEqual, pickBy } from 'es-toolkit'
import { Sending } from '@/core/form/Sending'
import { HeldState } from '@/core/list/HeldState'
import { isSlip } from '@/core/tracking/reportSlip'

/** What is wrong with fields, in words for the member. */
export type FieldErrors<Values> = { readonly [Field in keyof Values]?: string }

export interface FormOptions<Values, Answer> {
  /** What the fields begin with. It may come late, or anew: what the member has typed stays. */
  initial: Values
  /** Answers what is wrong; or false, when it has told the member itself. */
  check?: (values: Values) => FieldErrors<Values> | boolean
  save: (values: Values) => Answer | Promise<Answer>
  /** Mostly tells the other pages, and closes this one. */
  onSaved?: (answer: Answer, values: Values) => unknown
  /** In the place of a toast with the API's text. It may answer what is wrong with which field. */
  onRefused?: (error: unknown) => FieldErrors<Values> | undefined
}

/** New values, or what makes them of those that stand there at that moment. */
export type FormChanges<Values> = Partial<Values> | ((values: Values) => Partial<Values>)

interface FormState<Values> {
  values: Values
  errors: FieldErrors<Values>
  /** Leaving would lose something. */
  isChanged: boolean
}

/** What a member fills in and saves. Pages take `useForm`; a store may hold one of its own. */
export class Form<Values extends object, Answer> extends HeldState<FormState<Values>> {
  readonly sending: Sending
  private initial: Values
  private typed: Partial<Values> = {}

  constructor(
    public options: FormOptions<Values, Answer>,
    react_id: string,
  ) {
    super({ values: options.initial, errors: {}, isChanged: false })
    this.initial = options.initial
    this.sending = new Sending(react_id)
  }

  /**
   * Changes the fields that it names. What was wrong with them is forgotten. While it saves, a form takes no change: the
   * page would close with one that was never sent.
   */
  readonly set = (given: FormChanges<Values>) => {
    if (this.sending.getState().isSending) return
    const changes = typeof given === 'function' ? given(this.state.values) : given
    this.typed = { ...this.typed, ...changes }
    this.update(pickBy(this.state.errors, (_text, field) => !(field in changes)))
  }

  readonly begin = (initial: Values) => {
    if (initial === this.initial) return
    this.initial = initial
    this.update()
  }

  /** Whatever comes of it, what was typed stays. */
  readonly submit = () =>
    this.sending.run(async () => {
      const { values } = this.state
      const { check, save, onSaved, onRefused } = this.options
      const found = check?.(values) ?? true
      const errors = typeof found === 'object' ? found : {}
      this.update(errors)
      if (found === false || Object.values(errors).some(Boolean)) return

      let answer: Answer
      try {
        answer = await save(values)
      } catch (error) {
        if (!onRefused || isSlip(error)) throw error
        return this.update(onRefused(error))
      }
      this.typed = {}
      this.begin(values)
      await onSaved?.(answer, values)
    })

  private update(errors: FieldErrors<Values> = this.state.errors) {
    const values = { ...this.initial, ...this.typed }
    this.change({ values, errors, isChanged: !isEqual(values, this.initial) })
  }
}
