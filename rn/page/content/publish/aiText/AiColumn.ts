/** Texts that the server proposes for a post. */
export interface AiColumn {
  name: string
  contents: readonly AiSuggestion[]
}

export interface AiSuggestion {
  id: number | string
  content?: string
}
