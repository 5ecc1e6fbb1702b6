/** A table that is looked up by text from outside. It only has its own keys: no "constructor", no "__proto__". */
export const lookup = <Table extends object>(rows: Table): Table => Object.assign(Object.create(null), rows);
