/** A table in which every member's value is its own name. */
export function names<const Name extends string>(...members: Name[]) {
  return Object.fromEntries(members.map((name) => [name, name])) as { readonly [Member in Name]: Member };
}
