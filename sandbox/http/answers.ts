import type { Refusal } from '../refusal.ts';

export function restRefusal({ status, message, record }: Refusal): Response {
  return Response.json({ success: false, msg: message, message, errorRecord: record }, { status });
}

/** What the app reads of a refusal inside a GraphQL answer. */
export function refusalExtensions({ status, record }: Refusal) {
  return {
    exception: {
      errorRecord: record,
      code: record?.code,
      status_code: record?.status_code ?? status,
      user_friendly: record?.user_friendly ?? false,
      notification_details: record?.notification_details,
    },
  };
}

function graphqlRefusal(error: Refusal): Response {
  return Response.json({
    data: null,
    errors: [{ message: error.message, extensions: refusalExtensions(error) }],
  });
}

/** A refusal in the form that whoever called this path reads. */
export function refusalAnswer(path: string, error: Refusal): Response {
  return path.endsWith('/graphql') ? graphqlRefusal(error) : restRefusal(error);
}
