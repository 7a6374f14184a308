interface Props {
  query: string
  from_page?: string
}

/** Asks how content the member is with what was found, where the server says that it is due. */
export const SearchQuestionnaire = (_props: Props) => null
