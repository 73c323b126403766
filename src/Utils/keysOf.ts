/** For objects that hold no keys beyond those of their type, such as tables. */
export const keysOf = <T extends object>(table: T) => Object.keys(table) as (keyof T & string)[];
