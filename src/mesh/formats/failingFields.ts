import { type Schema, SchemaIssue } from 'effect';

const toIssues = SchemaIssue.makeFormatterStandardSchemaV1();

/** Where a record doesn't fit its schema. The error's own text would also show what stands there: keys, for one. */
export const failingFields = ({ issue }: Schema.SchemaError): string[] =>
  toIssues(issue).issues.map(({ path = [] }) => path.map(String).join('.'));
